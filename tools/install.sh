# Installs what the game and its tests need from the system, on Debian and Ubuntu; elsewhere it names what is missing.
# A script that reads this file says what it needs with library, file and program, and then calls install_missing.

known_libraries=$(/sbin/ldconfig -p 2>/dev/null || true)
missing_things=()
missing_packages=()

# Each takes the thing and the package that brings it; a package with another name on older systems has both, the newer first.
library() { [[ $known_libraries == *"$1 "* ]] || need "$@"; }
file() { [[ -e $1 ]] || need "$@"; }
program() { command -v "$1" >/dev/null || need "$@"; }

needs_of_game() {
    library libX11.so.6 libx11-6
    library libXrandr.so.2 libxrandr2
    library libXinerama.so.1 libxinerama1
    library libXcursor.so.1 libxcursor1
    library libXi.so.6 libxi6
    library libGL.so.1 libgl1
    library libasound.so.2 libasound2t64 libasound2
    library libpulse.so.0 libpulse0
    library libfontconfig.so.1 libfontconfig1
    file /usr/share/fonts/opentype/noto/NotoSansCJK-Regular.ttc fonts-noto-cjk
    file /usr/share/fonts/truetype/aoyagi-kouzan-t/AoyagiKouzanT.ttf fonts-aoyagi-kouzan-t
}

install_missing() { # WHAT FOR
    [[ ${#missing_things[@]} -gt 0 && $OSTYPE == linux* ]] || return 0
    if ! command -v apt-get >/dev/null; then
        echo "Missing for $1: ${missing_things[*]}" >&2
        echo "Please install what brings them. On Debian that would be: ${missing_packages[*]}" >&2
        return 0
    fi
    echo "Installing for $1: ${missing_packages[*]%% *}" >&2
    local log
    log=$(mktemp)
    if ! { as_root apt-get update && as_root env DEBIAN_FRONTEND=noninteractive \
        apt-get install -y --no-install-recommends -o DPkg::Lock::Timeout=300 $(known_packages); } >"$log" 2>&1; then
        tail -n 5 "$log" >&2
        echo "That failed. Please install by hand: sudo apt-get install" $(known_packages) >&2
    fi
    rm "$log"
}

need() { # THING PACKAGE [OLDER_NAME]
    missing_things+=("$1")
    missing_packages+=("${*:2}")
}

# Of each package's names the first that this system knows, or the last, so that apt-get tells what is wrong.
known_packages() {
    local names name
    for names in "${missing_packages[@]}"; do
        for name in $names; do
            [[ $(apt-cache policy "$name") == *"Candidate: "[^\(]* ]] && break
        done
        echo "$name"
    done
}

as_root() {
    if (( EUID == 0 )); then "$@"; else sudo "$@"; fi
}
