/*
 * Fills in the basketball steps of a league day. GenerateScoreForGameScore plays a scheduled game
 * to its end and books it through UpdateTeamsFromGame; the other overrides send news, handle
 * trades and close the day. The franchise player's part reads today's stored score, so it depends
 * on his game having been played.
 */
namespace Vexa.Game.Basketball;

/// <summary>What basketball adds to a day of the league.</summary>
public partial class BasketballSeason
{
    private const int ProjectionsDay = 1;

    /// <summary>
    /// The score passed in is filled in place and must be a BasketballGameScore, or the cast
    /// throws. If either club is not in the league, it stays untouched and nothing is booked.
    /// </summary>
    public override void GenerateScoreForGameScore(GameScore gameScore, PlayerProfile player, string? coachTeamId)
    {
        if (GetTeamById(gameScore.HomeTeamId) is not { } home || GetTeamById(gameScore.VisitorTeamId) is not { } visitor)
        {
            return;
        }

        BasketballGame game = new(home, visitor, false, false);
        game.InitGameConfig(TodaysMatch.GetLeagueRules(this), false);
        game.PlayToEnd();
        BasketballGameScore score = (BasketballGameScore)gameScore;
        score.InitFromGame(game);
        if (coachTeamId is not null && (home.Id == coachTeamId || visitor.Id == coachTeamId))
        {
            // A coach who lets days pass still wants to read how they went.
            MatchNews.Post(this, game, score, player, coachTeamId);
        }

        // Comes after the news, so MatchNews is called before this game's result, Elo change and
        // training are booked.
        UpdateTeamsFromGame(game, player, coachTeamId);
    }

    public override void SendNewsMessages()
    {
        BasketballNewsRoom.SendNewsMessages(Career.Coach, DataContainer.Instance.GetGlobalPlayerProfile(), this, (BasketballTeam)Career.Team);
        // The projections go out on day 1 of the preseason, and an inbox of another type skips
        // them.
        if (IsPreseason && CurrentDay == ProjectionsDay)
        {
            Guard.Run("the year's projections", () => (Career.Inbox as BasketballPostmanEngine)?.SendYearProjectionsMessage(this, Career.Team.Id));
        }
    }

    public override List<TradeOffer> DrawTradeOffers(string? coachedTeamId, int mostOffersToCoach) =>
        BasketballTrader.GenerateTradeOffersBetweenTeams(ListTeams, coachedTeamId, mostOffersToCoach);

    public override void AcceptTradeOffer(TradeOffer offer)
    {
        // Both clubs must still be found in the league, otherwise the offer lapses without effect.
        if (GetTeamById(offer.ProposingTeamId) is { } proposingTeam && GetTeamById(offer.SecondTeamId) is { } secondTeam)
        {
            BasketballTrader.AcceptTrade(this, offer, proposingTeam, secondTeam);
        }
    }

    public override void OnClubsTraded() => TradeBlocks.Refresh(this);

    public override void OnDayPassing()
    {
        // The tiers change with titles only.
        if (GetSeasonConfig().IsDynamicDifficultyOn && !Mode.HasTiers)
        {
            Guard.Run("the difficulty", () => AiDirector.OnSeasonDayEnded(this, Career.Team.Id));
        }

        if (Mode.FollowsOnePlayer)
        {
            Guard.Run("the franchise player's day", () => FinishFranchisePlayerDay((BasketballTeam)Career.Team));
        }
    }

    public override void OnDayClosed()
    {
        Guard.Run("the high school's day", () => HighSchoolEngine.GetInstance().AutoAdvanceSeasonIfNeeded(this, Career.Coach));
        // Saved last, so that what the high school's day changed is in the saved game.
        BasketballDataContainer.Instance.SaveCurrentGame(null);
    }

    /// <summary>Books the franchise player's game, and lets the man who will guard him tomorrow speak up. Nobody loses a word about a substitute.</summary>
    private void FinishFranchisePlayerDay(BasketballTeam coachTeam)
    {
        MyPlayerEngine engine = MyPlayerEngine.GetInstance();
        // He must be on the coach's roster; otherwise neither his game nor tomorrow's opponent is
        // handled.
        if (engine.GetPlayer() is not { } franchisePlayer || coachTeam.GetBasketballPlayerById(franchisePlayer.PlayerId) is not { } player)
        {
            return;
        }

        if (GetTodayTeamGameScore(coachTeam.Id) is { } today)
        {
            // If he has no line in the team's statistics, the engine still hears of the game and
            // gets the default value instead.
            engine.OnGameEnd(this, player, today.GetTeamStats(coachTeam.Id).GetValueOrDefault(player.Id), coachTeam);
        }

        // Tomorrow's opponent speaks up in the regular season only, and only if a game is
        // scheduled.
        if (IsPreseason || IsInPlayoffs || GetTomorrowTeamGameScore(coachTeam.Id) is not { } tomorrow)
        {
            return;
        }

        // IndexOf gives -1 for a substitute. A starter is matched by place: the one at index 2
        // hears from the player at index 2 of the opponent's list, provided that list is long
        // enough.
        int index = coachTeam.GetStarters().IndexOf(player);
        if (index >= 0 && GetTeamById(tomorrow.GetOpponentId(coachTeam.Id)) is { } opponent && index < opponent.ListPlayers.Count)
        {
            Career.Feed.PostMyPlayerGameOpponentMessage(player, opponent.ListPlayers[index], opponent);
        }
    }
}
