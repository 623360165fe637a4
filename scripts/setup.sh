# Sourced by ./play and ./test: sees to the SDK and the system libraries that the game needs.

sdk_package=dotnet-sdk-10.0
sdk_script=https://dot.net/v1/dotnet-install.sh
sdk_folder=$PWD/.dotnet

need_sdk() {
  export DOTNET_CLI_TELEMETRY_OPTOUT=1 DOTNET_NOLOGO=1
  has_sdk || use_own_sdk || install_sdk_package || download_sdk || {
    echo "Vexa needs the .NET 10 SDK: install the package $sdk_package, or get it from dotnet.microsoft.com." >&2
    exit 1
  }
}

# Another version would do for nobody: global.json asks for this one.
has_sdk() {
  command -v dotnet >/dev/null && dotnet --list-sdks | grep -q '^10\.0\.'
}

# The one that was downloaded here before.
use_own_sdk() {
  [ -x "$sdk_folder/dotnet" ] || return 1
  export DOTNET_ROOT=$sdk_folder PATH=$sdk_folder:$PATH
  hash -r
  has_sdk
}

install_sdk_package() {
  command -v apt-cache >/dev/null || return 1
  has_package "$sdk_package" || {
    # The system may ask for a password now.
    echo "Looking for $sdk_package: the game is built with it."
    as_root apt-get update -qq >/dev/null 2>&1 && has_package "$sdk_package"
  } || return 1
  echo "Installing $sdk_package: the game is built with it."
  install_packages "$sdk_package"
  hash -r
  has_sdk
}

download_sdk() {
  local script
  script=$(mktemp)
  echo "Downloading the .NET 10 SDK into .dotnet, with $sdk_script."
  fetch "$sdk_script" >"$script" 2>/dev/null && bash "$script" --channel 10.0 --install-dir "$sdk_folder" --no-path >/dev/null 2>&1
  rm -f "$script"
  use_own_sdk
}

fetch() {
  if command -v curl >/dev/null; then curl -fsSL --connect-timeout 15 "$1"; else wget -qO- --timeout=15 --tries=1 "$1"; fi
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
  { as_root apt-get update -qq && install_packages "${missing[@]}"; } >/dev/null ||
    echo "They can't be installed from here. If the game does not start, run: sudo apt-get install ${missing[*]}" >&2
}

has_package() {
  apt-cache show "$1" >/dev/null 2>&1
}

install_packages() {
  as_root env DEBIAN_FRONTEND=noninteractive apt-get install -y -qq --no-install-recommends "$@" >/dev/null
}

as_root() {
  if [ "$(id -u)" -eq 0 ]; then "$@"; else command -v sudo >/dev/null && sudo "$@"; fi
}
