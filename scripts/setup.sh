# Sourced by ./play and ./test: sees to the SDK and the system libraries that the game needs.

need_sdk() {
  if ! command -v dotnet >/dev/null || ! dotnet --list-sdks | grep -q '^1[0-9]\.'; then
    echo "Vexa needs the .NET 10 SDK: install the package dotnet-sdk-10.0, or get it from dotnet.microsoft.com." >&2
    exit 1
  fi
  export DOTNET_CLI_TELEMETRY_OPTOUT=1 DOTNET_NOLOGO=1
}

# need_packages WHY PACKAGE…: installs the Debian packages that are missing, where that is possible.
need_packages() {
  local why=$1 missing=() package
  shift
  command -v dpkg-query >/dev/null || return 0
  for package in "$@"; do
    dpkg-query -W -f='${Status}' "$package" 2>/dev/null | grep -q 'ok installed' || missing+=("$package")
  done
  [ ${#missing[@]} -eq 0 ] && return 0

  echo "Installing ${missing[*]}: $why."
  local run=()
  if [ "$(id -u)" -ne 0 ]; then
    command -v sudo >/dev/null || { cannot_install "${missing[@]}"; return 0; }
    run=(sudo)
  fi
  { "${run[@]}" apt-get update -qq && "${run[@]}" env DEBIAN_FRONTEND=noninteractive apt-get install -y -qq --no-install-recommends "${missing[@]}"; } >/dev/null \
    || cannot_install "${missing[@]}"
}

cannot_install() {
  echo "They can't be installed from here. If the game does not start, run: sudo apt-get install $*" >&2
}
