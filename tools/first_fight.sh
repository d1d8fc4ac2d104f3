#!/bin/sh
# first_fight.sh PROGRAM PICTURE [OPTION...]
# Lets a new player go to his first fight where there is no desktop. Leaves a picture of it, and fails when the fight
# isn't drawn.
set -e
program=$1 picture=$2
shift 2
folder=$(mktemp -d)
trap 'rm -rf "$folder"' EXIT
export QT_QPA_PLATFORM=xcb # on a Wayland desktop the window would open there
xvfb-run -a -s "-screen 0 720x1280x24" "$program" "$@" --storage "$folder" --services "$folder/services.db" \
  --first-visit 120 --screenshot "$picture"
