#!/bin/sh
# make_once.sh OUTPUT INPUT... -- COMMAND...
# Runs the command that makes OUTPUT, unless OUTPUT was made from exactly these inputs before. build/play and build/test
# share content/build: without this script, each of the two builds would make all its files again.
set -e
output=$1
shift
note=$(dirname "$output")/.made/$(basename "$output")
mkdir -p "$(dirname "$note")"
exec 9>>"$note"
flock 9 # ./play and ./test wait for each other, but a build started directly with cmake doesn't
made_from=$(while [ "$1" != -- ]; do
  cat "$1"
  shift
done | sha256sum)
while [ "$1" != -- ]; do shift; done
shift
if [ -e "$output" ] && [ "$(cat "$note")" = "$made_from" ]; then
  touch "$output"
  exit
fi
>"$note" # so that the output of an interrupted run is made again
"$@"
echo "$made_from" >"$note"
