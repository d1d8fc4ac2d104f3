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

command -v apt-get >/dev/null ||
  stop "Larkspire needs Debian's packages; on another Linux it runs in a Debian container that opens its windows on" \
    "your desktop, as distrobox makes one."

# What root has built, nobody else can build anew.
[ -z "${SUDO_USER-}" ] || [ -O . ] ||
  stop "Start it without sudo: it asks for your password itself when packages are missing."
[ -w . ] || stop "The game is built in $PWD, and you can't write there. Copy it to a folder of your own."
# CMake and Qt take them for signs of their own, and tell so in errors that help nobody.
[[ $PWD != *[\"\#\&\;\<\>\[\\\]\|]* ]] ||
  stop "The game can't be built in $PWD. Move it to where no folder has one of these in its name: \" # & ; < > [ \\ ] |"
foreign=$(find build content/build ! -type l ! -writable -print -quit 2>/dev/null) || true
[ -z "$foreign" ] ||
  stop "$foreign belongs to somebody else, as after a start with sudo. This helps: sudo rm -rf build content/build"

# Also those on hold, which dpkg-query marks with "hi".
installed_packages() {
  dpkg-query -W -f '${db:Status-Abbrev} ${Package}\n' | sed -n 's/^.i  *//p' | sort -u
}
missing_packages() {
  comm -23 <(grep -v '^#' tools/packages.txt | sort) <(installed_packages)
}

# Which versions apt-get prefers: those of this Debian, though the sources may name the next one as well. Headers fit
# only their own version of a library: where that came from backports, they have to come from there, too.
preferences() (
  [ ! -e /etc/apt/preferences ] || cat /etc/apt/preferences
  . /etc/os-release
  [ -n "${VERSION_ID-}" ] || exit 0 # Debian testing, which is the next one
  backported=$(dpkg-query -W -f '${Version} src:${source:Package}\n' | sed -n 's/.*~bpo.* //p' | sort -u)
  printf '\n\nPackage: %s\nPin: release n=/^%s$/\nPin-Priority: 990\n' \
    '*' "$VERSION_CODENAME(-updates|-security|-proposed-updates)?" \
    ${backported:+"$(echo $backported)" "$VERSION_CODENAME-backports"}
)

# as_root SCRIPT: fails when nobody allows it.
as_root() {
  if [ "$(id -u)" = 0 ]; then
    sh -c "$1"
  elif command -v sudo >/dev/null && sudo true; then # sudo -v may ask for a password where none is needed
    sudo sh -c "$1"
  elif [ -t 0 ]; then
    # Who has given Debian's installer a password for root can't use sudo.
    echo "Without sudo, root's own password is needed."
    su - -s /bin/sh -c "$1"
  else
    false
  fi
}

install_packages() {
  local missing server=
  missing=$(echo $(missing_packages))
  [ -n "$missing" ] || return 0
  # FluidSynth's headers need those of one of the two JACKs. Left to itself, apt-get takes the one that desktops don't
  # have, which would drive out theirs.
  grep -qx libjack0 <(installed_packages) || missing+=" libjack-jackd2-dev"
  # On Debian 13 they bring FluidSynth's server along, which would take half a gigabyte from each login on.
  grep -qx fluidsynth <(installed_packages) || server="/etc/systemd/user/*.wants/fluidsynth.service"
  say "Installing Debian packages: $missing"
  echo "Up to 650 MB are fetched and take 2 GB of disk. With the build that follows this takes about ten minutes, once."
  # Nothing is ever removed: with sources of another Debian, half of a desktop would go.
  local install="apt-get install --no-remove --no-install-recommends"
  as_root "
    export PATH=/usr/sbin:/usr/bin:/sbin:/bin DEBIAN_FRONTEND=noninteractive APT_LISTBUGS_FRONTEND=none
    # An installation that was broken off has to be ended first.
    dpkg --force-confdef --force-confold --configure -a 2>/dev/null
    # While another program fetches the lists, this ends at once.
    apt-get update -q || sleep 20
    file=\$(mktemp)
    cat >\$file <<'END'
$(preferences)
END
    $install -y -q -o DPkg::Lock::Timeout=600 -o Dir::Etc::Preferences=\$file $missing
    rm -f \$file $server" || stop "An administrator must install these packages first: $install $missing"
  # What apt-get has complained of may be another's package, as a driver.
  [ -z "$(missing_packages)" ] ||
    stop "They couldn't be installed: above, apt-get says why. When it wants to remove packages, /etc/apt names the" \
      "sources of another Debian than this machine has: its upgrade has to be ended first."
}

boot=$(cat /proc/sys/kernel/random/boot_id) || true # another one after each start of the machine

# Removes what the build of a folder can't go on from.
remove_spoilt() {
  local folder=$1 home
  # What was being written when the machine went off is empty or half there, and would count as finished.
  [ "$(cat build/unfinished 2>/dev/null || echo "$boot")" = "$boot" ] || rm -rf build/play build/test content/build
  # What was built before the folder was moved or copied belongs to another place.
  home=$(sed -n 's/^CMAKE_HOME_DIRECTORY:INTERNAL=//p' "$folder/CMakeCache.txt" 2>/dev/null) || true
  [ -z "$home" ] || [ "$home" -ef . ] || rm -rf "$folder"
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
