/**
 * PixiJS tells the shader for each drawing list and each mask anew where the window and the list lie, which hardly ever
 * changes. That took a slow phone a fiftieth of the frame.
 */
export function sendMatricesOnce(gl: WebGL2RenderingContext): void {
  const sent = new WeakMap<WebGLUniformLocation, Float32Array>();
  const send = gl.uniformMatrix3fv.bind(gl);
  gl.uniformMatrix3fv = (location: WebGLUniformLocation, transposed: boolean, matrix: Float32Array) => {
    const last = sent.get(location);
    if (last && last.every((value, i) => value === matrix[i])) return;
    if (last) last.set(matrix);
    else sent.set(location, matrix.slice());
    send(location, transposed, matrix);
  };
}
