# Shared by ./play and ./test: installs what is missing and builds. Sourced, not run.
set -euo pipefail
cd "$(dirname "${BASH_SOURCE[0]}")/.."
# With libraries from Conda, another Qt or an editor's snap, Debian's programs and the game might not start.
unset LD_LIBRARY_PATH GTK_PATH

say() { printf '\n== %s\n' "$*"; }
stop() {
  printf '%s\n' "$*" >&2
  exit 1
}

command -v apt-get >/dev/null ||
  stop "Larkspire needs Debian packages. On another Linux, run it in a Debian container that can open windows on your" \
    "desktop, for example one made with distrobox."

# Files built by root can't be rebuilt by anyone else.
[ -z "${SUDO_USER-}" ] || [ -O . ] ||
  stop "Start this without sudo. It asks for your password itself if packages are missing."
[ -w . ] || stop "The game is built in $PWD, but you can't write to this folder. Copy the game to a folder of your own."
# These characters have a special meaning in CMake and Qt, and the error messages wouldn't help.
[[ $PWD != *[\"\#\&\;\<\>\[\\\]\|]* ]] ||
  stop "The game can't be built in $PWD. Move it to a path without these characters: \" # & ; < > [ \\ ] |"
foreign=$(find build content/build ! -type l ! -writable -print -quit 2>/dev/null) || true
[ -z "$foreign" ] ||
  stop "You can't write to $foreign, perhaps after a start with sudo. To fix this: sudo rm -rf build content/build"

# Includes packages on hold, which dpkg-query marks with "hi".
installed_packages() {
  dpkg-query -W -f '${db:Status-Abbrev} ${Package}\n' | sed -n 's/^.i  *//p' | sort -u
}
missing_packages() {
  comm -23 <(grep -v '^#' tools/packages.txt | sort) <(installed_packages)
}

# Prints preferences that make apt-get install the versions of this Debian release, even if the sources name the next
# release as well. Headers fit only their own version of a library: if the library came from backports, its headers must
# come from there, too.
preferences() (
  [ ! -e /etc/apt/preferences ] || cat /etc/apt/preferences
  . /etc/os-release
  [ -n "${VERSION_ID-}" ] || exit 0 # Debian testing and unstable have no VERSION_ID and need no preference
  backported=$(dpkg-query -W -f '${Version} src:${source:Package}\n' | sed -n 's/.*~bpo.* //p' | sort -u)
  printf '\n\nPackage: %s\nPin: release n=/^%s$/\nPin-Priority: 990\n' \
    '*' "$VERSION_CODENAME(-updates|-security|-proposed-updates)?" \
    ${backported:+"$(echo $backported)" "$VERSION_CODENAME-backports"}
)

# as_root SCRIPT: runs SCRIPT as root. Fails if permission is denied.
as_root() {
  if [ "$(id -u)" = 0 ]; then
    sh -c "$1"
  elif command -v sudo >/dev/null && sudo true; then # sudo -v may ask for a password where none is needed
    sudo sh -c "$1"
  elif [ -t 0 ]; then
    # If root got a password in Debian's installer, the user can't use sudo.
    echo "You can't use sudo here. Enter root's own password instead."
    su - -s /bin/sh -c "$1"
  else
    false
  fi
}

install_packages() {
  local missing server=
  missing=$(echo $(missing_packages))
  [ -n "$missing" ] || return 0
  # FluidSynth's headers need those of one of the two JACK packages. By default apt-get chooses the one that
  # desktops don't use, which can't be installed next to theirs.
  grep -qx libjack0 <(installed_packages) || missing+=" libjack-jackd2-dev"
  # On Debian 13 these packages include FluidSynth's server, which the game doesn't need. It would start at each login
  # and use much memory.
  grep -qx fluidsynth <(installed_packages) || server="/etc/systemd/user/*.wants/fluidsynth.service"
  say "Installing Debian packages: $missing"
  echo "This downloads up to 650 MB and needs 2 GB of disk space. With the first build, it takes about ten minutes."
  # Never removes packages: if the sources name another Debian release, apt-get might remove much of the desktop.
  local install="apt-get install --no-remove --no-install-recommends"
  as_root "
    export PATH=/usr/sbin:/usr/bin:/sbin:/bin DEBIAN_FRONTEND=noninteractive APT_LISTBUGS_FRONTEND=none
    # An interrupted installation has to be finished first.
    dpkg --force-confdef --force-confold --configure -a 2>/dev/null
    # Fails at once if another program is updating the package lists. The pause lets that program finish.
    apt-get update -q || sleep 20
    file=\$(mktemp)
    cat >\$file <<'END'
$(preferences)
END
    $install -y -q -o DPkg::Lock::Timeout=600 -o Dir::Etc::Preferences=\$file $missing
    rm -f \$file $server" || stop "An administrator must install these packages first: $install $missing"
  # Checks the packages themselves, because apt-get also fails if an unrelated package, such as a driver, has a fault.
  [ -z "$(missing_packages)" ] ||
    stop "The packages couldn't be installed; apt-get's message above says why. If it wants to remove packages," \
      "/etc/apt lists the sources of a different Debian release: finish that upgrade first."
}

boot=$(cat /proc/sys/kernel/random/boot_id) || true # changes with each start of the machine

# remove_spoilt FOLDER: removes earlier build results that are incomplete or belong to another place. Otherwise the
# build into FOLDER would fail or use them.
remove_spoilt() {
  local folder=$1 home
  # Files that were being written when the machine went down are incomplete, but would count as finished.
  [ "$(cat build/unfinished 2>/dev/null || echo "$boot")" = "$boot" ] ||
    rm -rf build/play build/test content/build build/unfinished
  # A build from before the project was moved or copied refers to the old place.
  home=$(sed -n 's/^CMAKE_HOME_DIRECTORY:INTERNAL=//p' "$folder/CMakeCache.txt" 2>/dev/null) || true
  [ -z "$home" ] || [ "$home" -ef . ] || rm -rf "$folder"
}

# build FOLDER TARGET [cmake options]: configures the folder if necessary, then builds what changed.
build() {
  local folder=$1 target=$2
  shift 2
  say "Building into $folder"
  # Two builds at once could delete each other's files.
  flock -n 9 || { echo "Another ./play or ./test is building here. This one continues afterwards." && flock 9; } || true
  remove_spoilt "$folder"
  # If ccache can't write, as in a container whose user has no home folder, every compilation would fail.
  local cache
  cache=$(ccache -k cache_dir) && mkdir -p "$cache" 2>/dev/null && [ -w "$cache" ] || export CCACHE_DISABLE=1
  (
    # build/unfinished tells remove_spoilt that files may be incomplete. It is deleted once everything is written to
    # disk, even after Ctrl-C. "sync -f" waits for the files of all other programs as well, so it runs only if something
    # was built. Ninja's log and the links to the tests' content change at every start.
    trap '{
      built=$(find build content/build -newer build/unfinished -type f ! -name .ninja_log -print -quit 2>/dev/null)
      [ -z "$built" ] || sync -f build
      rm -f build/unfinished
      sync build
    } || true' EXIT
    mkdir -p build
    # If an earlier build was killed, the file still exists, and that build's results may not be on the disk yet. The
    # file then keeps its date, so that they count as built. A full disk doesn't matter if nothing needs building.
    [ -e build/unfinished ] || echo "$boot" 2>/dev/null >build/unfinished || true
    # Homebrew, Conda and a private Qt put their own tools and libraries first, which don't fit Debian's.
    export -n $(compgen -e | grep -vE '^(CCACHE_|HOME$|LANG|LC_|PWD$|TERM|TMPDIR$|XDG_)')
    export PATH=/usr/bin:/bin
    # A folder configured by an earlier version of this file may still use tools that don't fit Debian's.
    [ "$folder/build.ninja" -nt tools/build.sh ] || cmake --fresh -S . -B "$folder" -G Ninja "$@"
    cmake --build "$folder" --target "$target" --parallel "$(at_once $(($(nproc) + 2)))"
  )
} 9<.

# at_once MOST: prints how many compilers or tests, of up to 1 GB each, may run at once: as many as fit into memory, but
# at least one and at most MOST. Containers may have less memory than their host.
at_once() {
  local room
  room=$({
    grep -hs '^[0-9]' /sys/fs/cgroup/memory.max /sys/fs/cgroup/memory/memory.limit_in_bytes
    sed -n 's/^MemAvailable: *\([0-9]*\) kB/\1000/p' /proc/meminfo
  } | sort -n | head -1)
  room=$((room / 1000000000))
  echo $((room < 1 ? 1 : room < $1 ? room : $1))
}
