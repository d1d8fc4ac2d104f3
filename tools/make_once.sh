#!/bin/sh
# make_once.sh OUTPUT INPUT... -- COMMAND...
# Runs the command that makes OUTPUT, unless OUTPUT was made from exactly these inputs before. The game and its tests
# are built in folders of their own but share content/build: without this, each would make everything again.
set -e
output=$1
shift
note=$(dirname "$output")/.made/$(basename "$output")
mkdir -p "$(dirname "$note")"
exec 9>>"$note"
flock 9 # both folders may be building at this moment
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
