/*
 * Stages the end of a college season as a cup of six university teams and draws the franchise
 * player's draft position from its result. GenerateTeams must come first: it puts a strengthened
 * copy of him into his university's team, keeps that team's id and invents the records of the
 * games before. One scheduled day and the playoffs of the base class follow, and FinishWorldCup
 * then draws the pick.
 */
using System.Globalization;

namespace Vexa.Game.CareerModes;

/// <summary>The last games of a college season, before the franchise player's first professional one. He plays as a copy.</summary>
[SavedRecord]
public class MyPlayerCollegeCup : BasketWorldCup
{
    private const int OtherTeams = 5;
    private const int GamesBefore = 11;
    private const int LeastOwnWins = 8;
    private const int MostOtherWins = 9;
    private const double StarShootingBonus = 0.1;
    private const int LastPickOfChampion = 15;
    private const int FirstPickOfOthers = 5;

    public string? PlayerTeamId;

    /// <summary>When he will be drafted, from 1; drawn as soon as the cup is decided.</summary>
    public int DraftPick;

    /// <summary>
    /// Without the null check, a cup that has neither teams nor a champion yet would compare null
    /// with null and count as won.
    /// </summary>
    public bool HasPlayerWon => ChampionTeamId is { } champion && champion == PlayerTeamId;

    public override void GenerateTeams<T>(T season, ScoutingMetadata scoutingMetadata)
    {
        BasketballPlayer player = MyPlayerEngine.GetInstance().GetPlayerFromSeason((BasketballSeason)(Season)season)
            ?? throw new InvalidOperationException("There is no franchise player.");
        // The bonuses below go to the copy, so his record in the season keeps its own values.
        BasketballPlayer star = RecordCopy.Of(player);
        star.BecomesAllStar();
        star.BaseFieldGoalPercentage += StarShootingBonus;

        List<UniversityMetadata> universities = [.. UniversityEngine.GetInstance().UniversityMetadatas.ListMetadatas.Where(university => university.Id != player.UniversityId)];
        universities.Shuffle();
        // An unknown university is replaced by the last of the shuffled list. The opponents are
        // taken from its front, so with six or more in it the two can't be the same.
        BasketballTeam own = CreateTeam(UniversityEngine.GetInstance().UniversityMetadatas.GetMetadataById(player.UniversityId) ?? universities[^1], player.Gender);
        own.GiveUpNumber(star.JerseyNumber);
        // The team is already full and ordered, so he takes the index of his position and the
        // others move back by one. The limit matters because Insert throws beyond the end of the
        // list.
        own.ListPlayers.Insert(Math.Min(star.Position, own.ListPlayers.Count), star);
        PlayerTeamId = own.Id;
        ListTeams = [own, .. universities.Take(OtherTeams).Select(university => CreateTeam(university, player.Gender))];
        // Each team starts with eleven games behind it, so eight wins mean three losses. The day
        // still to play is added to these numbers.
        ListTeamStats = ListTeams.ConvertAll(team =>
        {
            int wins = team == own ? RandomExtension.NextInt(LeastOwnWins, GamesBefore) : RandomExtension.NextInt(0, MostOtherWins);
            return new SportsTeamStats(team.Id) { Wins = wins, Loses = GamesBefore - wins };
        });
    }

    /// <summary>Only one day is left before the semi-finals.</summary>
    protected override IEnumerable<(int Home, int Visitor)[]> DrawSchedule() => base.DrawSchedule().Take(1);

    /// <summary>
    /// His team is found by its id, not by a place the coach accepted; it is null until the teams
    /// exist.
    /// </summary>
    public override T? GetCoachTeam<T>() where T : class => GetTeamById(PlayerTeamId) as T;

    /// <summary>
    /// True would make the base class give the coach's club the world cup trophy.
    /// </summary>
    public override bool IsWorldCup() => false;

    public override void FinishWorldCup<T>(Season season)
    {
        base.FinishWorldCup<T>(season);
        int clubs = ((BasketballSeason)season).ListTeams.Count;
        // With 30 clubs the bounds are 1 and 15 for a champion, 5 and 29 for the others. With four
        // clubs they shrink to 1 and 4, or 3 and 3, so the lower never passes the upper.
        DraftPick = HasPlayerWon
            ? RandomExtension.NextInt(1, Math.Min(LastPickOfChampion, clubs))
            : RandomExtension.NextInt(Math.Min(FirstPickOfOthers, clubs - 1), clubs - 1);
    }

    /// <summary>Only the world cup's champion is announced.</summary>
    public override void SendEndOfCupMessages<T>(T? championTeam) where T : class
    {
    }

    private BasketballTeam CreateTeam(UniversityMetadata university, int gender)
    {
        BasketballTeam team = new("", university.Name, "#" + university.Color.ToHexRgb())
        {
            Id = university.Id.ToString(CultureInfo.InvariantCulture),
            Logo = university.Name,
        };
        // No candidates are given, so the whole team consists of players made to fill its empty
        // places.
        AddPlayersToTeam(team, [], gender);
        return team;
    }
}
