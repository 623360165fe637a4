/*
 * Runs the weekly contest, in which players earn points for a franchise. What belongs to the
 * player is kept in account.Contest, where a franchise below 0 means none; sums and winners are
 * worked out by ContestTable. He must take part through TakePart or Join before FindOpponent gives
 * him somebody to play. That opponent is noted, and Book accepts a result only against him, then
 * adds the points and hands the game on to the account.
 */
using System.Globalization;

namespace Vexa.Game.Studio;

/// <summary>The franchises and their weekly contest.</summary>
internal sealed class ContestDesk : StudioDesk
{
    private const string Played = "game/play/contest/played";

    public override IReadOnlyList<string> Paths => ["tournament/", Played];

    /// <summary>
    /// The limit is stored as text, so it is read with the invariant culture, whatever the language
    /// of the computer.
    /// </summary>
    private static int EloOfPrivateFranchises => int.Parse(GameAssets.Get<BackendContent>().TitleData[BackendAccount.TitleDataMpFranchiseElo], CultureInfo.InvariantCulture);

    public override object? Answer(StudioRequest request, StudioAccount account) => request.Path switch
    {
        "tournament/active" => Describe(request, account),
        "tournament/join" => TakePart(request, account),
        "tournament/joinFranchise" => Join(request, account),
        "tournament/leaveFranchise" => Leave(account),
        Played => Book(request, account),
        _ => throw Unknown(),
    };

    public override void Describe(StudioAccount account, StudioVisitor visitor, StudioUser user)
    {
        ContestRecord contest = account.Contest;
        user.ContestEnergy = contest.Energy.GetLeft(ContestRecord.GamesADay);
        (user.ContestPoints, user.FranchiseId, user.FranchiseFidelityBonus) = (contest.Points.Now, contest.Franchise, contest.Fidelity);
        // A franchise alone isn't enough: he may still belong to one from an earlier week and yet
        // not have entered this week's contest.
        user.IsRegisteredForTournament = IsTakingPart(contest);
        user.ContestTitles = ContestTable.CountTitles(Coaches.Of(visitor.Rivals), account);
    }

    /// <summary>An opponent for a game of the contest.</summary>
    public static StudioUser FindOpponent(StudioRequest request, StudioAccount account)
    {
        ContestRecord contest = account.Contest;
        if (!IsTakingPart(contest))
        {
            throw new StudioRefusal("studio_refused_not_in_contest");
        }

        Coaches coaches = Coaches.Of(request.Visitor.Rivals);
        // Energy is only checked here; Begin is called when the result is booked.
        contest.Energy.Check(ContestRecord.GamesADay);
        // Whoever was drawn before is kept until then, so asking again doesn't bring an easier
        // opponent. A new one is drawn if nobody waits or the noted tag no longer belongs to a
        // coach.
        if (contest.Opponent is not { } waiting || coaches.Find(waiting) is not { } opponent)
        {
            opponent = RankedDesk.Draw(coaches, account, GetEloOfOpponents(account), contest.Last);
            contest.Opponent = opponent.GamerTag;
        }

        return coaches.DescribeWithTeam(opponent, account);
    }

    /// <summary>His own, except in a week whose rules make it hard for him.</summary>
    private static int GetEloOfOpponents(StudioAccount account) => BasketGameConfig.GetConfigFromModifier([.. GetTheme().Modifiers]).IsHardMode
        ? OnlineElo.OfStrength(OnlineElo.GetStrength(account.Ranked.Standing) - OnlineElo.WorthOfHardMode)
        : account.Ranked.Standing;

    /// <summary>
    /// Follows from the week alone, so the rules shown to the player and those by which opponents
    /// are drawn agree without anything being saved. The themes take turns.
    /// </summary>
    private static ContestWeeks.Theme GetTheme()
    {
        List<ContestWeeks.Theme> themes = GameAssets.Get<ContestWeeks>().ListWeeks;
        return themes[StudioClock.GetTurn(StudioClock.ThisWeek, themes.Count, shift: 1)];
    }

    /// <summary>
    /// The week is compared because Franchise outlasts it: a new week ends his part in the contest
    /// but not his membership, which TakePart needs to reward those who stay.
    /// </summary>
    private static bool IsTakingPart(ContestRecord contest) => contest.Franchise >= 0 && contest.Week == StudioClock.ThisWeek;

    private static MpTournament Describe(StudioRequest request, StudioAccount account)
    {
        Coaches coaches = Coaches.Of(request.Visitor.Rivals);
        int week = StudioClock.ThisWeek;
        ContestWeeks.Theme theme = GetTheme();
        // One sum for each franchise, with its id as the index. Franchises with equal sums share a
        // rank: 300, 300 and 200 become 1, 1 and 3.
        int[] points = ContestTable.GetPoints(coaches, account, week);
        // The latest week comes first, so winners[0] is last week's; the wins of a franchise are
        // counted within this list only.
        IReadOnlyList<int> winners = ContestTable.ListWinners(coaches, account);
        return new MpTournament
        {
            Success = true,
            IsEnabled = true,
            Title = theme.Title,
            BattlePassMessage = theme.Message,
            Modifiers = string.Join(',', theme.Modifiers.Select(code => code.ToString(CultureInfo.InvariantCulture))),
            Week = account.Week,
            EndDate = StudioClock.NextWeek,
            NextResetTime = StudioClock.Tomorrow,
            LastFranchiseWinner = winners[0],
            LastFranchiseLoser = ContestTable.GetLast(ContestTable.GetPoints(coaches, account, week - 1)),
            FranchisePoints =
            [
                .. points.Select((sum, id) => new MpTournamentFranchiseRanking
                {
                    Id = id,
                    Points = sum,
                    Ranking = 1 + points.Count(other => other > sum),
                    Wins = winners.Count(winner => winner == id),
                }),
            ],
        };
    }

    /// <summary>Who stays with his franchise for another week earns more with each game; who changes begins anew.</summary>
    private static MpTournament TakePart(StudioRequest request, StudioAccount account)
    {
        ContestRecord contest = account.Contest;
        int franchise = Choose(request.GetInt("newFranchiseId"), account);
        // Asking again for the same franchise in the same week passes both branches and changes
        // nothing, so fidelity can't be raised by repeating it.
        if (!IsTakingPart(contest))
        {
            // Looks at the old franchise and week and therefore stands before PlayFor. The week
            // only has to be 0 or later, so weeks without a game don't cost him his fidelity,
            // which rises by 1 up to MostFidelity; another franchise sets it to 0.
            bool stays = contest.Franchise == franchise && contest.Week >= 0;
            contest.Fidelity = stays ? Math.Min(ContestTable.MostFidelity, contest.Fidelity + 1) : 0;
            contest.PlayFor(franchise);
        }
        else if (contest.Franchise != franchise)
        {
            throw new StudioRefusal("studio_refused_franchise_week");
        }

        return Describe(request, account);
    }

    /// <summary>Whoever moves in plays for his new neighbors from that day on.</summary>
    private static MpApiResponse Join(StudioRequest request, StudioAccount account)
    {
        int franchise = Choose(request.GetInt("franchiseId"), account);
        // Only for somebody without a franchise. Changing from one to another goes through
        // TakePart or needs Leave first.
        if (account.Contest.Franchise >= 0)
        {
            throw new StudioRefusal("studio_refused_franchise_first");
        }

        account.Contest.PlayFor(franchise);
        return new MpApiResponse { Success = true };
    }

    private static MpApiResponse Leave(StudioAccount account)
    {
        ContestRecord contest = account.Contest;
        // Exactly the limit still lets him go; one point more keeps him.
        if (contest.Points.Now > MpFranchise.MaxPointsToLeaveFranchise)
        {
            // His points count for the franchise until the week is over.
            throw new StudioRefusal("studio_refused_franchise_week");
        }

        (contest.Franchise, contest.Fidelity, contest.Week) = (-1, 0, -1);
        // His share of this week goes with him, so it no longer stands for the house he left.
        contest.Shares.Remove(StudioClock.ThisWeek);
        return new MpApiResponse { Success = true };
    }

    /// <exception cref="StudioRefusal">There is no such franchise, or it isn't open to everybody.</exception>
    private static int Choose(int id, StudioAccount account)
    {
        MpFranchise franchise = GameAssets.Get<MpFranchises>().GetFranchiseById(id) ?? throw new StudioRefusal("studio_refused_unreadable");
        // A private franchise also takes back its own member, so he can stay when his rating has
        // sunk below the limit; others need at least that rating.
        return !franchise.IsPrivate || id == account.Contest.Franchise || account.Ranked.Elo >= EloOfPrivateFranchises ? id : throw new StudioRefusal("studio_refused_franchise_private");
    }

    private static MpApiResponse Book(StudioRequest request, StudioAccount account)
    {
        ContestRecord contest = account.Contest;
        // The result must name the opponent whom FindOpponent noted, in whatever case; without a
        // franchise or an opponent there is no game to book.
        if (contest.Franchise < 0 || contest.Opponent is null || !contest.Opponent.Equals(request["opponent"], StringComparison.OrdinalIgnoreCase))
        {
            throw new StudioRefusal("studio_refused_not_begun");
        }

        // A tie counts as a loss.
        bool hasWon = request.GetScore("d") > request.GetScore("v");
        // Fidelity is added to either result: with a fidelity of 3 even a lost game brings
        // PointsForLoss + 3.
        int points = (hasWon ? MpTournament.PointsForWin : MpTournament.PointsForLoss) + contest.Fidelity;
        contest.Energy.Begin(ContestRecord.GamesADay);
        // Last goes back into the next draw, so whoever was just played must be noted here.
        contest.Last = RankedDesk.Rest(contest.Opponent, contest.Last);
        contest.Earn(points);
        account.OnGamePlayed(hasWon);
        return new MpApiResponse { Success = true, Points = points };
    }
}
