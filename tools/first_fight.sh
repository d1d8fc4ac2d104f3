#!/bin/sh
# first_fight.sh PROGRAM PICTURE [OPTION...]
# Plays up to a new player's first fight without a desktop and saves a screenshot to PICTURE. Fails if the fight doesn't
# appear in time or an error is logged.
set -e
program=$1 picture=$2
shift 2
folder=$(mktemp -d)
trap 'rm -rf "$folder"' EXIT
export QT_QPA_PLATFORM=xcb # otherwise the window would open on a Wayland desktop
xvfb-run -a -s "-screen 0 720x1280x24" "$program" "$@" --storage "$folder" --services "$folder/services.db" \
  --first-visit 120 --screenshot "$picture"
