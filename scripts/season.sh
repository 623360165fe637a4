#!/usr/bin/env bash
# Plays a year in the real window, on a virtual screen, like a coach in a hurry: founds a team, skips through every match,
# looks into his office on the way, drafts the first on the board, and goes on until next year's first match begins.
# Fails on an error in the game's log, or when a screen leads nowhere.
#   scripts/season.sh DIR    keeps the saves, the log and, when it fails, the last picture in DIR, which must be empty
set -uo pipefail
cd "$(dirname "$0")/.."

if [ "${VEXA_OWN_SCREEN:-}" != yes ]; then
  VEXA_OWN_SCREEN=yes exec xvfb-run -a -s "-screen 0 1440x900x24" "$0" "$@"
fi

dir=${1:?Say where the saves go: scripts/season.sh DIR}
mkdir -p "$dir"
log=$dir/vexa.log

patience=180       # seconds within which he has to get somewhere new, beside other programs; the draft's first round is the longest wait
most_matches=150   # more than any season has
skip_game=(560 868)
yes=(883 498)
next_game=(115 89)
first_prospect=(332 477)
draft_him=(1053 860)

# After so many matches at the earliest he opens a place of the side bar, and comes back.
detours=([3]="115 434" [5]="115 472" [7]="115 376" [9]="115 300" [11]="115 165")

fail() {
  echo "$1"
  command -v import >/dev/null && import -window root "$dir/last.png"
  tail -n 15 "$log"
  exit 1
}

check_log() {
  ! grep -s -A 3 ' Error: ' "$log" || fail "The game has logged an error."
}

# What leads on from a screen. It is done again until the next screen opens, so a lost key does no harm.
lead_on() {
  case $screen in
    '' | LoadingScreen) ;;
    GameScreen)
      # A question to the coach lies over the buttons.
      [ $((tries % 5)) -eq 4 ] && xdotool key Escape
      xdotool mousemove "${skip_game[@]}" click 1
      ;;
    InboxScreen | InboxNewsScreen | SearchScreen | FrontOfficeScreen | ClubhouseScreen)
      visited+=("$screen")
      unset "detours[$detour]"
      xdotool mousemove "${next_game[@]}" click 1
      ;;
    InterviewsScreen) xdotool key 1 key Return ;;
    DraftScreen)
      # Enter begins the draft and picks nobody: that takes the button of his sheet, which lies over the board until it is closed.
      if [ $((tries % 10)) -eq 0 ]; then
        # A key that comes sooner than anybody can have seen the page does nothing there, and later the board has the keyboard.
        xdotool sleep 0.5 key Return
      else
        xdotool mousemove "${first_prospect[@]}" click 1 sleep 0.3 mousemove "${draft_him[@]}" click 1 sleep 0.1 key Escape
      fi
      ;;
    NextGameScreen)
      # A postcard wants to be read, or laid aside.
      [ $((tries % 10)) -eq 7 ] && xdotool key Escape
      # The press gets no answer by Enter, and players whose contracts end are kept by it, and with them the week. A click answers both. If it
      # kept time with Enter, it might always find the question closed.
      [ "$tries" -ge 4 ] && [ $((RANDOM % 3)) -eq 0 ] && xdotool mousemove "${yes[@]}" click 1
      # The next one, or none any more.
      detour=${!detours[*]} detour=${detour%% *}
      if [ "$matches" -ge "${detour:-$((most_matches + 1))}" ]; then
        # An event may lie over the side bar, and wants an answer. It may have a second page.
        [ $((tries % 5)) -eq 4 ] && xdotool key 1 key Return
        # shellcheck disable=SC2086 # two numbers
        xdotool mousemove ${detours[detour]} click 1
      else
        # An event wants an answer first, and Enter gives none.
        xdotool key 1 key Return
      fi
      ;;
    *)
      # A click that came late may have led anywhere.
      [ $((tries % 20)) -eq 19 ] && xdotool key Escape mousemove "${next_game[@]}" click 1
      xdotool key Return
      ;;
  esac
  tries=$((tries + 1))
}

# A game that doesn't end when it is asked to is ended, and so is one that nobody asks any more.
VEXA_DATA=$dir timeout --kill-after=60 45m dotnet run -c Release --no-build --project src/Vexa.Desktop &
game=$!
trap 'kill "$game" 2>/dev/null' EXIT

screen='' opened=0 tries=0 since=$SECONDS since_match='' matches=0 is_next_year=no visited=()
while true; do
  kill -0 "$game" 2>/dev/null || fail "The game has ended."
  check_log

  # The log names each screen when it opens.
  mapfile -t screens < <(sed -n 's/.* Info: Screen //p' "$log" 2>/dev/null)
  if [ ${#screens[@]} -gt "$opened" ]; then
    # On a busy machine two can open between two looks.
    for screen in "${screens[@]:opened}"; do
      # Who goes round in circles gets nowhere.
      [[ $since_match == *" $screen "* ]] || since=$SECONDS
      since_match+=" $screen "
      case $screen in
        EndSeasonScreen) is_next_year=yes ;;
        GameScreen)
          since=$SECONDS since_match=''
          [ "$is_next_year" = yes ] && break 2
          matches=$((matches + 1))
          [ "$matches" -le "$most_matches" ] || fail "The season doesn't end."
          ;;
      esac
    done
    opened=${#screens[@]} tries=0
  elif [ $((SECONDS - since)) -gt "$patience" ]; then
    fail "${screen:-The start} leads nowhere."
  fi

  lead_on
  sleep 0.1
done

kill "$game"
wait "$game"
check_log
places=$(printf '%s\n' "${visited[@]}" | sort -u | wc -l)
[ "$places" -eq 5 ] || fail "Only $places places of the side bar have opened: ${visited[*]}"
echo "$matches matches, a draft and a summer in $SECONDS seconds"
