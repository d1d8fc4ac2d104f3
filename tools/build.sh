# Shared by ./play and ./test: installs what is missing and builds. Sourced, not run.
set -euo pipefail
cd "$(dirname "${BASH_SOURCE[0]}")/.."
# With libraries of Conda, of another Qt or of an editor's snap, Debian's programs and the game would end at once.
unset LD_LIBRARY_PATH GTK_PATH

say() { printf '\n== %s\n' "$*"; }
stop() {
  printf '%s\n' "$*" >&2
  exit 1
}

# What root has built, nobody else can build anew.
[ -z "${SUDO_USER-}" ] || [ -O . ] ||
  stop "Start it without sudo: it asks for your password itself when packages are missing."
[ -w . ] || stop "The game is built in $PWD, and you can't write there. Copy it to a folder of your own."
foreign=$(find build content/build ! -type l ! -writable -print -quit 2>/dev/null) || true
[ -z "$foreign" ] ||
  stop "$foreign belongs to somebody else, as after a start with sudo. This helps: sudo rm -rf build content/build"

install_packages() {
  local wanted missing
  wanted=$(grep -v '^#' tools/packages.txt)
  # dpkg-query prints one line for each package it knows as installed.
  missing=$(comm -23 <(sort <<<"$wanted") \
    <(dpkg-query -W -f '${db:Status-Abbrev} ${Package}\n' $wanted 2>/dev/null | sed -n 's/^ii  *//p' | sort -u))
  [ -n "$missing" ] || return 0
  local root= no_right="An administrator must install these packages first: apt-get install --no-install-recommends"
  if [ "$(id -u)" != 0 ]; then
    root=sudo
    command -v sudo >/dev/null || stop "$no_right" $missing
  fi
  say "Installing Debian packages:" $missing
  echo "Up to 650 MB are fetched and take 2 GB of disk. With the build that follows this takes about ten minutes, once."
  # Where no password is needed, sudo -v may ask for one all the same.
  [ -z "$root" ] || sudo true || stop "$no_right" $missing
  # An installation that was broken off has to be ended first. While another program installs, apt-get waits; while one
  # fetches the lists it ends at once.
  $root env DEBIAN_FRONTEND=noninteractive sh -c \
    'dpkg --force-confdef --force-confold --configure -a 2>/dev/null
    apt-get update -q || sleep 20
    apt-get install -y -q -o DPkg::Lock::Timeout=600 --no-install-recommends "$@"' sh $missing
}

boot=$(cat /proc/sys/kernel/random/boot_id) || true # another one after each start of the machine

# Removes what the build of a folder can't go on from.
remove_spoilt() {
  local folder=$1 home
  # What was being written when the machine went off is empty or half there, and would count as finished.
  [ "$(cat build/unfinished 2>/dev/null || echo "$boot")" = "$boot" ] || rm -rf build/play build/test content/build
  # What was built before the folder was moved or copied belongs to another place.
  home=$(sed -n 's/^CMAKE_HOME_DIRECTORY:INTERNAL=//p' "$folder/CMakeCache.txt" 2>/dev/null) || true
  [ "$home" -ef . ] || rm -rf "$folder"
}

# build FOLDER TARGET [cmake options]: configures once, then builds what changed.
build() {
  local folder=$1 target=$2
  shift 2
  say "Building into $folder"
  # Two builds at once would take each other's files away.
  flock -n 9 || { echo "Another ./play or ./test is building here. This one goes on after it." && flock 9; } || true
  remove_spoilt "$folder"
  # Where ccache can't write, as in a container whose user has no home folder, it would fail every compiler.
  local cache
  cache=$(ccache -k cache_dir) && mkdir -p "$cache" 2>/dev/null && [ -w "$cache" ] || export CCACHE_DISABLE=1
  (
    # Once it is on the disk, what is there is whole, after Ctrl-C as well.
    trap '{ sync -f build; rm -f build/unfinished; sync build; } || true' EXIT
    mkdir -p build
    echo "$boot" 2>/dev/null >build/unfinished || true # the disk may be full, and nothing to build
    # Homebrew, Conda and a Qt of one's own put tools and libraries in front that don't fit Debian's.
    export -n $(compgen -e | grep -vE '^(CCACHE_|HOME$|LANG|LC_|PWD$|TERM|TMPDIR$|XDG_)')
    export PATH=/usr/bin:/bin
    # What an earlier version of this file has configured may still hold them.
    [ "$folder/build.ninja" -nt tools/build.sh ] || cmake --fresh -S . -B "$folder" -G Ninja "$@"
    cmake --build "$folder" --target "$target" --parallel "$(at_once $(($(nproc) + 2)))"
  )
} 9<.

# at_once MOST: as many programs of up to 1 GB each, compilers or tests, as there is memory for. Containers may get
# less of it than their host has.
at_once() {
  local room
  room=$({
    grep -hs '^[0-9]' /sys/fs/cgroup/memory.max /sys/fs/cgroup/memory/memory.limit_in_bytes
    sed -n 's/^MemAvailable: *\([0-9]*\) kB/\1000/p' /proc/meminfo
  } | sort -n | head -1)
  room=$((room / 1000000000))
  echo $((room < 1 ? 1 : room < $1 ? room : $1))
}
