/*
 * Keeps the coach's matches of a season and plays them again to see which of his decisions win
 * more. Remember is called day by day and stores the club once and each opponent as it was that
 * day; the questions need at least one remembered game. AskWhatWins sends the club through all the
 * games with one habit at a time and compares the wins with those of a usual season. AskWhoShoots
 * repeats only the latest game and compares the points of the plays that the coach directs. Both
 * begin each match through Begin, so they meet the same opponents at the same place.
 */
namespace Vexa.Sim.Promises;

/// <summary>The coach's season, to be played again in other ways: against the same opponents, as fresh as they were on the day.</summary>
internal sealed class SeasonAgain
{
    private const int Times = 40;
    private const int LastGames = 20;
    private const int MatchesWithQuestions = 300;

    /// <summary>
    /// In the order in which they were remembered: Play counts from an index in it, and Direct
    /// takes the last one.
    /// </summary>
    private readonly List<(BasketballTeam Opponent, bool IsHome)> games = [];
    private BasketballTeam? own;

    public void Remember(BasketballSeason season, BasketballTeam team)
    {
        // Only the first call stores the club, so each replay starts with the team of that day,
        // even if it had no game then.
        own ??= RecordCopy.Of(team);
        // The opponent is whichever side of today's game isn't the team. On a day without a game
        // nothing is added.
        if (season.GetTodayTeamGameScore(team.Id) is { } today && season.GetTeamById(today.HomeTeamId == team.Id ? today.VisitorTeamId : today.HomeTeamId) is { } opponent)
        {
            games.Add((RecordCopy.Of(opponent), today.HomeTeamId == team.Id));
        }
    }

    /// <summary>What the coach can do about his players' energy, and about the opponents' plans.</summary>
    public void AskWhatWins(PromiseBook book)
    {
        for (int i = 0; i < Times; i++)
        {
            // Played anew in each round and shared by the comparisons that count the whole season.
            // The one about the last 20 games needs a baseline of its own.
            int usual = Play(0, null, PlayOn);
            book.Compare("\"Starters with energy: …\", and who calls a timeout for them: wins of a season", Play(0, null, SendStartersIn), usual);
            book.Compare("\"Tired starters usually still beat fresh substitutes\": wins of a season", Play(0, null, LetStartersPlay), usual);

            book.Compare("\"Look at their offense. That's …\", and who answers it: wins of a season", Play(0, null, AnswerTheirPlan), usual);

            book.Compare("\"Stars for rebounds win games, most of all with your best rebounder\": wins of a season", Play(0, null, TrainRebounder), usual);
            book.Compare("\"Spend points on their defense?\", and all starters learn it: wins of a season", Play(0, null, TrainDefense), usual);

            // With 82 games this is 62: the bench plays in games 0 to 61, the starters are kept
            // from 62 on, and only those last 20 count. The other side keeps its starters all the
            // time.
            int firstOfTheLast = games.Count - LastGames;
            book.Compare("\"To have yours fresh, trust the bench\": wins of the last 20 games",
                Play(firstOfTheLast, game => game < firstOfTheLast ? BasketballTeam.RotationStrategy.MakeBenchPlay : BasketballTeam.RotationStrategy.KeepStarters, PlayOn),
                Play(firstOfTheLast, _ => BasketballTeam.RotationStrategy.KeepStarters, PlayOn));
        }
    }

    /// <summary>The latest match again: once the one with the highest figure shoots, once the one with the lowest.</summary>
    public void AskWhoShoots(PromiseBook book, BasketballTeam team)
    {
        for (int i = 0; i < MatchesWithQuestions; i++)
        {
            // Both sides play the same last game, so only the choice of the shooter differs.
            book.Compare("\"Who shoots?\", and the highest points a shot are chosen: points of the play", Direct(RecordCopy.Of(team), isBest: true), Direct(RecordCopy.Of(team), isBest: false));
        }
    }

    private static void PlayOn(BasketballGame match, BasketballTeam team) => match.PlayToEnd();

    private static void LetStartersPlay(BasketballGame match, BasketballTeam team)
    {
        // The only difference from PlayOn, and it has to be set before the first action.
        match.HasManualSubsEnabled = true;
        match.PlayToEnd();
    }

    private static void TrainRebounder(BasketballGame match, BasketballTeam team)
    {
        // Both kinds of rebounds count together: 2 and 7 a game beat 4 and 4.
        BasketballPlayer best = team.GetStarters().MaxBy(player => player.BaseOffenseReboundsPerGame + player.BaseDefenseReboundsPerGame)!;
        // Trains until nothing more is possible. The team stays the same through a season, so
        // later matches only add what can be trained by then, perhaps for another starter.
        while (best.CanTrain(BasketballPlayer.TrainingType.Rebounds))
        {
            best.TrainPlayer(BasketballPlayer.TrainingType.Rebounds);
        }

        match.PlayToEnd();
    }

    private static void TrainDefense(BasketballGame match, BasketballTeam team)
    {
        team.GetStarters().ForEach(player => player.TrainDefense());
        match.PlayToEnd();
    }

    private void AnswerTheirPlan(BasketballGame match, BasketballTeam team)
    {
        BasketballTeam opponent = match.HomeTeam == team ? match.VisitorTeam : match.HomeTeam;
        BasketballGameStrategy? plan = GamePlan.GetStrategy(opponent, isOffense: true, isMainStrategy: true);
        // If no defense is made for their plan, he returns to the one the club was remembered
        // with. Without that, the answer to an earlier opponent would stay, as the team goes from
        // match to match.
        team.MainDefenseStrategy = BasketballDataContainer.Instance.GameStrategies.ListStrategies.Find(defense => defense.IsMadeFor(plan))?.Id ?? own!.MainDefenseStrategy;
        match.PlayToEnd();
    }

    private static void SendStartersIn(BasketballGame match, BasketballTeam team)
    {
        while (!match.IsFinished)
        {
            match.PlayNextAction(null);
            // Asks again whether the match is finished, because the action just played may have
            // ended it. A timeout is spent only if there is a rested starter to send in.
            if (!match.IsFinished && match.CanAskForTimeout() && match.GetRestedStarters(team) is { Count: > 0 } rested)
            {
                match.AskForTimeout();
                // The change belongs between asking for the timeout and ending it.
                match.SendIn(team, rested);
                match.OnTimeoutDone();
            }
        }
    }

    /// <summary>How many games are won.</summary>
    /// <param name="firstCounted">Those before it don't count.</param>
    /// <param name="chooseRotation">For each game; the club's own without it.</param>
    /// <param name="play">What the coach does during a match.</param>
    private int Play(int firstCounted, Func<int, BasketballTeam.RotationStrategy>? chooseRotation, Action<BasketballGame, BasketballTeam> play)
    {
        // One team goes through the whole season, so what a match or a habit changes in it is
        // still there in the next. The remembered club itself isn't played with, which lets each
        // season start alike.
        BasketballTeam team = RecordCopy.Of(own!);
        int wins = 0;
        for (int game = 0; game < games.Count; game++)
        {
            if (chooseRotation is not null)
            {
                // One rotation for all four quarters, set before the match is begun.
                BasketballTeam.RotationStrategy rotation = chooseRotation(game);
                (team.FirstQuarterRotationStrategy, team.SecondQuarterRotationStrategy) = (rotation, rotation);
                (team.ThirdQuarterRotationStrategy, team.FourthQuarterRotationStrategy) = (rotation, rotation);
            }

            BasketballGame match = Begin(team, game);
            play(match, team);
            // Games before the first counted one are still played, because they shape the team
            // that enters the later ones.
            wins += game >= firstCounted && match.WinnerTeam == team ? 1 : 0;
        }

        return wins;
    }

    private BasketballGame Begin(BasketballTeam team, int game)
    {
        // Taken anew from the remembered one, since the same opponent is met again in each replay.
        BasketballTeam opponent = RecordCopy.Of(games[game].Opponent);
        (BasketballTeam home, BasketballTeam visitor) = games[game].IsHome ? (team, opponent) : (opponent, team);
        return new BasketballGame(home, visitor, false, false) { CoachTeamId = team.Id, IsExhibition = true };
    }

    /// <summary>What the plays bring on average that the coach directs.</summary>
    private double Direct(BasketballTeam team, bool isBest)
    {
        BasketballGame match = Begin(team, games.Count - 1);
        TimeShiftMoments moments = new();
        (int points, int plays) = (0, 0);
        while (!match.IsFinished)
        {
            match.PlayNextAction(null);
            // Goes on until there is a moment in which the coach would be asked.
            if (match.IsFinished || moments.Next(match, team.Id) == TimeShiftMoments.Moment.None)
            {
                continue;
            }

            moments.OnAsked();
            // Attackers without a figure can't be ranked and are left out. If nobody remains, the
            // moment passes without counting as a play.
            IEnumerable<CourtAttacker> known = CourtAttacker.PlaceAll(match, team).Where(attacker => attacker.PointsPerShot is not null);
            if ((isBest ? known.MaxBy(attacker => attacker.PointsPerShot) : known.MinBy(attacker => attacker.PointsPerShot)) is not { } chosen)
            {
                continue;
            }

            match.OnTimeshiftDecisionTaken(chosen.Choose(match.BallOwner), null);
            int before = match.GetTeamScore(team.Id);
            // A play lasts as long as the team keeps the ball, so points after a rebound of its
            // own belong to it. From 50 to 53 it brought 3.
            while (!match.IsFinished && match.OffenseTeam == team)
            {
                match.PlayNextAction(null);
            }

            plays++;
            points += match.GetTeamScore(team.Id) - before;
        }

        // Without a directed play the result is 0 instead of a division by zero. The cast keeps
        // the fraction: 9 points in 8 plays are 1.125.
        return plays == 0 ? 0 : (double)points / plays;
    }
}
