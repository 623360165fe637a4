#!/usr/bin/env bash
# Plays a season in the real window, on a virtual screen, like a coach in a hurry: founds a team, skips through every match,
# picks whom the draft room names first, and goes on until next year's first match begins.
# Fails on an error in the game's log, or when a screen leads nowhere.
#   scripts/season.sh DIR    keeps the saves, the log and the last picture in DIR, which must be empty
set -uo pipefail
cd "$(dirname "$0")/.."

if [ "${VEXA_OWN_SCREEN:-}" != yes ]; then
  VEXA_OWN_SCREEN=yes exec xvfb-run -a -s "-screen 0 1440x900x24" "$0" "$@"
fi

dir=${1:?Say where the saves go: scripts/season.sh DIR}
mkdir -p "$dir"
log=$dir/vexa.log
patience=45       # seconds after which a screen that doesn't change has led nowhere
skip_game="588 868"

press() { xdotool key --clearmodifiers "$1"; }
click() { xdotool mousemove $1 click 1; }

# The game's log names each screen when it opens.
screens() { grep -o 'Info: Screen .*' "$log" 2>/dev/null; }

fail() {
  echo "$1"
  import -window root "$dir/last.png" 2>/dev/null || true
  tail -n 15 "$log"
  exit 1
}

VEXA_DATA=$dir dotnet run -c Release --no-build --project src/Vexa.Desktop &
game=$!
trap 'kill "$game" 2>/dev/null' EXIT

count=0 tries=0 matches=0 summaries=0 since=$SECONDS
while true; do
  kill -0 "$game" 2>/dev/null || fail "The game has ended."
  ! grep ' Error: ' "$log" 2>/dev/null || fail "The game has logged an error."

  now=$(screens | wc -l)
  if [ "$now" -ne "$count" ]; then
    count=$now tries=0 since=$SECONDS
    screen=$(screens | tail -n 1)
    screen=${screen##* }
    [ "$screen" = EndSeasonScreen ] && summaries=$((summaries + 1))
    if [ "$screen" = GameScreen ]; then
      [ "$summaries" -gt 0 ] && break
      matches=$((matches + 1))
    fi
  elif [ $((SECONDS - since)) -gt "$patience" ]; then
    fail "$screen leads nowhere."
  fi

  case ${screen:-} in
    '' | LoadingScreen) ;;
    # What the coach is asked in the middle of a match lies over the button.
    GameScreen) [ $((tries % 5)) -eq 4 ] && press Escape; click "$skip_game" ;;
    *) press Return ;;
  esac
  tries=$((tries + 1))
  sleep 0.2
done
echo "$matches matches, a season and its summary in $SECONDS seconds"
