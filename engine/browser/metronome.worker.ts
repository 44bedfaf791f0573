// A hidden page's own timers slow down to one a minute; a worker's don't.
setInterval(() => self.postMessage(null), 250);
