# Shared by ./play, ./test and ./workbench, which source it: system packages, the SDK and building.

ROOT="$(cd "$(dirname "${BASH_SOURCE[0]}")/.." && pwd)"
SDK="$ROOT/.dotnet"
export DOTNET_NOLOGO=1 DOTNET_CLI_TELEMETRY_OPTOUT=1 DOTNET_GENERATE_ASPNET_CERTIFICATE=false

# Each entry is a Debian package and what shows that it is there: a library, a file pattern or a command.
WINDOW_PACKAGES=(libgl1:libGL.so.1 libx11-6:libX11.so.6 libxext6:libXext.so.6 libxcursor1:libXcursor.so.1
    libxrandr2:libXrandr.so.2 libasound2:libasound.so.2 libpulse0:libpulse.so.0)
SCREEN_PACKAGES=(xvfb:Xvfb 'libgl1-mesa-dri:/usr/lib*/{,*/}dri/swrast_dri.so')
HAND_PACKAGES=(xdotool:xdotool openbox:openbox)
SOUND_PACKAGES=(pulseaudio:pulseaudio pulseaudio-utils:pactl)
DEBUG_FONT_PACKAGES=('fonts-wqy-microhei:/usr/share/fonts/*/wqy/wqy-microhei.ttc' 'fonts-dejavu-core:/usr/share/fonts/*/dejavu/DejaVuSans.ttf')

# A console that takes no lines must not stop a script.
say() { echo "$1" >&2 || true; }

# patiently COMMAND...  Runs it. Whoever waits for it in a terminal sees a clock.
patiently() {
    [ -t 2 ] && [ -z "${CLOCK:-}" ] || { "$@"; return; }
    local CLOCK status=0
    show_clock >/dev/null & CLOCK=$!
    "$@" || status=$?
    { kill "$CLOCK"; wait "$CLOCK"; } 2>/dev/null || true
    return "$status"
}

# The cursor stays in front of the clock, so that whatever is printed covers it. A script that ends takes its clock along, and one in the
# background, whose state has no plus, shows none, because somebody may be typing there.
show_clock() {
    local began=$SECONDS state=""
    trap '[[ "$state" != *+* ]] || printf "\r        \r" >&2; exit' HUP INT TERM
    while sleep 1 & wait $!; state="$(ps -o stat= -p $$ 2>/dev/null)"; do
        [[ "$state" != *+* ]] || printf '%d:%02d\r' $(((SECONDS - began) / 60)) $(((SECONDS - began) % 60)) >&2
    done
}

is_present() {
    case "$1" in
        /*) [ -n "$(eval "ls -d $1" 2>/dev/null)" ] ;;
        # Where the system keeps no list of its libraries, they may well be there.
        *.so.*) [ -z "${LIBRARIES:=$(PATH="$PATH:/sbin:/usr/sbin" ldconfig -p 2>/dev/null)}" ] || [[ "$LIBRARIES" == *"$1"* ]] ;;
        *) command -v "$1" >/dev/null ;;
    esac
}

# Newer systems have renamed some libraries' packages, the sound library's among them. A fresh one has no package lists to look that up.
as_named_here() {
    if compgen -G "/var/lib/dpkg/info/lib*t64*.list" >/dev/null; then echo "${@/%libasound2/libasound2t64}"; else echo "$@"; fi
}

install_missing() {
    "${as_root[@]}" apt-get update -qq >/dev/null 2>&1 || true
    "${as_root[@]}" env DEBIAN_FRONTEND=noninteractive \
        apt-get install -qq -y --no-remove --no-install-recommends -o DPkg::Lock::Timeout=120 \
        $(as_named_here "${missing[@]}") >/dev/null
}

# need PACKAGE:PROOF...  Installs what is missing where it may; otherwise says what to install, and fails. Nothing is removed for it.
need() {
    [ "$(uname)" = Linux ] || return 0
    local entry missing=() proofs=() as_root=()
    for entry in "$@"; do
        is_present "${entry#*:}" || { missing+=("${entry%%:*}"); proofs+=("${entry##*[:/]}"); }
    done
    [ ${#missing[@]} -gt 0 ] || return 0
    if ! command -v apt-get >/dev/null; then
        say "Some system packages are missing; install those that bring ${proofs[*]}"
        return 1
    fi
    [ "$(id -u)" = 0 ] || as_root=(sudo -n)
    if "${as_root[@]}" true 2>/dev/null; then
        say "Installing ${missing[*]} ..."
        patiently install_missing && return 0
    fi
    say "Some system packages are missing; install them with: sudo apt-get update && sudo apt-get install --no-remove $(as_named_here "${missing[@]}")"
    return 1
}

# The runtime alone, or an older SDK, brings the command "dotnet" as well.
has_sdk() { dotnet --list-sdks 2>/dev/null | grep '^10\.0\.' >/dev/null; }

# The system may lack the library ICU, which .NET wants unless it is told to do without.
use_downloaded_sdk() { export PATH="$SDK:$PATH" DOTNET_ROOT="$SDK" DOTNET_SYSTEM_GLOBALIZATION_INVARIANT=1; }

[ ! -e "$SDK" ] || has_sdk || use_downloaded_sdk

# need_sdk  Where the system has no .NET 10 SDK, this folder gets one of its own.
need_sdk() {
    has_sdk && return 0
    if [ -t 2 ] && compgen -G "$SDK.*" >/dev/null; then
        say "Waiting for another start to download the .NET 10 SDK ..."
    fi
    patiently in_turn download_sdk || return 1
    use_downloaded_sdk
    has_sdk && return 0
    say "The .NET 10 SDK in $SDK does not run ($("$SDK/dotnet" --list-sdks 2>&1 | head -n 1)): delete that folder, or install the SDK yourself."
    return 1
}

download_sdk() (
    [ ! -e "$SDK" ] || exit 0
    case "$(uname -sm)" in
        "Linux x86_64") system=linux-x64 ;;
        "Linux aarch64") system=linux-arm64 ;;
        "Darwin x86_64") system=osx-x64 ;;
        "Darwin arm64") system=osx-arm64 ;;
        *) say "The .NET 10 SDK is missing: install it from https://dotnet.microsoft.com/download/dotnet/10.0"; exit 1 ;;
    esac
    need curl:curl 'ca-certificates:/etc/ssl/certs/*' || exit 1
    say "Downloading the .NET 10 SDK into the folder .dotnet ..."

    # It gets its name once it is whole. What a killed download has left behind goes.
    for part in "$SDK".*; do
        kill -0 "${part##*.}" 2>/dev/null || rm -rf "$part"
    done
    part="$SDK.$$"
    trap 'rm -rf "$part"' EXIT
    mkdir "$part"
    url="https://aka.ms/dotnet/10.0/dotnet-sdk-$system.tar.gz"
    if ! fault="$( (curl -fsSL --proto =https --speed-time 60 "$url" | LC_ALL=C tar -xz -C "$part") 2>&1)"; then
        # On a full disk the cause is told after a file that was written in part.
        say "The .NET 10 SDK is missing, and its download failed: $(echo "$fault" | grep -m 1 -vE '^$|Wrote only')"
        exit 1
    fi
    mv "$part" "$SDK"
)

# quietly COMMAND...  Runs a build, and shows what it said only if it fails. Without a network each project would say so in three lines.
quietly() {
    local log
    patiently keep_log "$@" && return 0
    # A source that answers, with "401 (Unauthorized)" or a certificate that is not trusted, has more to say.
    if [[ ! "$log" =~ \ 4[0-9][0-9]\ \(|UntrustedRoot|PartialChain|NotTimeValid|RemoteCertificate && "$log" =~ (NU1301|NuGet\.targets)[^$'\n']*https?://([^/\']+) ]]; then
        say "The build must download packages, but ${BASH_REMATCH[2]} cannot be reached: connect to the internet and try again."
    else
        echo "$log" | awk '!seen[$0]++' >&2
    fi
    return 1
}

keep_log() { log="$(in_turn "$@" 2>&1)"; }

# in_turn COMMAND...  Two builds at once would get into each other's files. macOS has no command "flock", but Perl.
in_turn() {
    mkdir -p "$ROOT/artifacts"
    {
        flock 9 2>/dev/null || perl -e 'open LOCK, ">&=9"; flock LOCK, 2' 2>/dev/null || true
        "$@"
    } 9>"$ROOT/artifacts/.lock"
}

# Compiling ahead of time takes one more package; where it cannot be had, the program does without.
compile() {
    # Without this an interrupted build would count as one that lacks the package.
    trap 'exit 130' INT
    # The folder that the player stands in may ask for another SDK.
    cd "$ROOT"
    dotnet publish "$@" >/dev/null 2>&1 || dotnet publish "$@" -p:PublishReadyToRun=false
}

say_building() { say "Building $1; the first time takes a few minutes ..."; }

# build FOLDER WHAT  Builds that project if a source is newer than its last build, and sets PROGRAM to the result.
build() {
    local name output stamp
    name="$(basename "$1")"
    output="$ROOT/artifacts/publish/$name/release"
    stamp="$output/.built"
    PROGRAM="$output/Vantrel.$name.dll"
    if command -v dotnet >/dev/null && [ -f "$PROGRAM" ] && [ -f "$stamp" ] &&
        [ -z "$(find "$ROOT/src" "$ROOT/tools" "$ROOT"/*.props -newer "$stamp" | head -n 1)" ]; then
        return 0
    fi
    need_sdk || return 1
    say_building "$2"
    mkdir -p "$output"
    touch "$stamp.begun"
    quietly compile "$1" -c Release -v quiet -clp:NoSummary --disable-build-servers -o "$output" || return 1
    touch -r "$stamp.begun" "$stamp"
}
