/*
 * Defines a complete small sport for tests of the shared league code: its settings, season, team,
 * day, score and player. The league code calls GenerateScoreForGameScore for a game, which lets
 * TugScore draw the winner and then books the result in the ratings and the table. SeedPlayoffs
 * fills the lists that GetPlayoffRounds hands out as rounds. Teams are topped up with generated
 * players through Fill, both at the start and when the league asks for a full roster.
 */
using System.Runtime.CompilerServices;

namespace Vexa.Game.Tests.Sports;

/// <summary>A sport as small as one can be: who pulls harder today wins.</summary>
internal sealed class TugOfWar : Sport
{
    public override string Name => "tug of war";
    public override int GameDays => 14;
    public override int PreseasonDays => 2;
    /// <summary>
    /// No day of a season reaches this value, and there are no rounds either, so new players do not
    /// come from a draft.
    /// </summary>
    public override int DraftDay => int.MaxValue;
    public override int DraftRounds => 0;
    public override int FewWins => 2;
    public override int RosterWithRoom => 7;

    /// <summary>
    /// Runs when the test assembly is loaded, before its other code, so the types of this sport are
    /// on the list of saved records before any test writes or reads a save. The existing records
    /// are kept in the new list.
    /// </summary>
    [ModuleInitializer]
    internal static void AllowInSaves() => SavedTypes.Game = new SavedTypes(
        [.. SavedTypes.Game.Records, typeof(TugSeason), typeof(TugTeam), typeof(TugDay), typeof(TugScore), typeof(Tugger)]);
}

[SavedRecord]
internal sealed class TugSeason : LeagueSeason<TugTeam, TugDay, TugScore>
{
    private readonly List<string> qualifiers = [];
    private readonly List<string> semifinalists = [];

    public override void GenerateScoreForGameScore(GameScore gameScore, PlayerProfile player, string? coachTeamId)
    {
        TugTeam home = GetTeamById(gameScore.HomeTeamId)!;
        TugTeam visitor = GetTeamById(gameScore.VisitorTeamId)!;
        bool hasHomeWon = ((TugScore)gameScore).Pull(home, visitor);
        Elo.OnGameEnded(home, visitor, hasHomeWon);
        // Booked once from each side, with the result turned round for the visitor.
        LeagueTable.Book(this, home, visitor, hasHomeWon);
        LeagueTable.Book(this, visitor, home, !hasHomeWon);
    }

    /// <summary>Three clubs wait for the winner of the last two.</summary>
    public override void SeedPlayoffs()
    {
        // Places 1 to 3 go straight to the second round, and places 4 and 5 play for the last
        // seat. The ranges need at least five ranked clubs and throw with fewer.
        List<string> ranking = GetSortedListTeamStats().ConvertAll(stats => stats.TeamId);
        semifinalists.AddRange(ranking[..3]);
        qualifiers.AddRange(ranking[3..5]);
    }

    public override bool IsPlayerWorthyOfTheHall<T>(T player) => player.CupTitles > 1;

    public override void FillRoster(SportsTeam team) => ((TugTeam)team).Fill(5);

    /// <summary>
    /// Built anew at each call, but around the season's own lists, so clubs added to them later
    /// appear in the next result.
    /// </summary>
    protected override IReadOnlyList<PlayoffRound> GetPlayoffRounds() => [new(qualifiers, 1), new(semifinalists, 1), new(ListPlayoffsFinaleTeamIds, 2)];

    protected override TugTeam CreateFreeAgents() => new TugTeam { Name = SportsTeam.FreeAgentsName, City = SportsTeam.FreeAgentsName }.Fill(12);
}

[SavedRecord]
internal sealed class TugTeam : SportsTeam<Tugger>
{
    /// <summary>
    /// Half a point of need for each player short of eight: 5 players give 1.5, 8 give 0, and 10
    /// give -1.
    /// </summary>
    public override List<(string Position, double Need)> ListTeamNeeds => [("", (8 - ListPlayers.Count) / 2.0)];

    /// <summary>
    /// Adds players until the count is reached; a team that already has as many is left as it is.
    /// Returns the team so that a call can follow its initializer.
    /// </summary>
    public TugTeam Fill(int count)
    {
        while (ListPlayers.Count < count)
        {
            AddNewPlayer(new Tugger { Name = Surnames.Draw(DataContainer.Instance.GetListLastNames(), []), CurrentContract = new(RandomExtension.NextInt(1, 3), 1, false, false) });
        }

        return this;
    }
}

[SavedRecord]
internal sealed class TugDay : GameDay<TugScore>;

[SavedRecord]
internal sealed class TugScore : GameScore
{
    private int home;
    private int visitor;

    /// <summary>
    /// The side with more players wins more often: home wins if the drawn number does not exceed
    /// its own headcount. The score is 1-0 or 0-1, so there is no draw.
    /// </summary>
    public bool Pull(TugTeam homeTeam, TugTeam visitorTeam)
    {
        (home, visitor) = RandomExtension.NextInt(1, homeTeam.ListPlayers.Count + visitorTeam.ListPlayers.Count) <= homeTeam.ListPlayers.Count ? (1, 0) : (0, 1);
        return home > visitor;
    }

    public override int GetHomeTeamScore() => home;

    public override int GetVisitorTeamScore() => visitor;

    public override void ForgetResult() => home = visitor = 0;
}

[SavedRecord]
internal sealed class Tugger : SportsPlayer
{
    private int strength = RandomExtension.NextInt(60, 99);

    /// <summary>
    /// Whole division: a strength of 87 costs 8. Since strength falls with age, a player at 60
    /// costs 6 and one point later 5.
    /// </summary>
    public override int GetPlayerPrice() => strength / 10;

    public override int GetPlayerRating() => strength;

    public override string GetPositionCode() => "";

    /// <summary>
    /// Each call takes one point off, without any condition.
    /// </summary>
    public override void EvolvePlayerIfNeeded() => strength--;
}
