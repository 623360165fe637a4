using System.Globalization;

namespace Vexa.Game.Narrative;

/// <summary>
/// What a reporter knows of the last game and of the team: figures, which conditions compare, and names, which texts mention. A name that
/// is known counts as 1 in a condition.
/// </summary>
public sealed class InterviewFacts
{
    private const double Percent = 100;

    /// <summary>Whoever scored less than this share of his usual points may be in a slump.</summary>
    private const double ShareInASlump = 0.6;

    private static readonly char[] Comparisons = ['<', '>', '='];

    /// <summary>Longer tokens come first: they hold the shorter ones.</summary>
    private static readonly (string Token, string Fact)[] Tokens =
    [
        ("THEIRPOINTS", "RunsAllowed"),
        ("MYREBOUNDS", "PlayerRebounds"),
        ("STARTERAGE", "StarterAge"),
        ("MYASSISTS", "PlayerAssists"),
        ("OTHERSTAR", "SecondTeamBestPlayerName"),
        ("OTHERCITY", "RandomTeamCity"),
        ("OURPOINTS", "RunsScored"),
        ("ANYPLAYER", "RandomPlayerName"),
        ("MYPOINTS", "PlayerPoints"),
        ("SLUMPING", "SlumpingPlayerName"),
        ("EXPIRING", "PlayerExpiringContract"),
        ("STARTER", "StarterName"),
        ("BESTAGE", "BestPlayerAge"),
        ("MVPNAME", "MvpCandidate"),
        ("SCORER", "BestScorerName"),
    ];

    private readonly Dictionary<string, double> figures = [];
    private readonly Dictionary<string, string> names = [];
    private readonly BasketballTeam team;
    private readonly BasketballTeam opponent;
    private readonly BasketballPlayer starter;

    private InterviewFacts(BasketballTeam team, BasketballTeam opponent, BasketballPlayer starter)
    {
        this.team = team;
        this.opponent = opponent;
        this.starter = starter;
    }

    public double this[string figure]
    {
        get => figures[figure];
        set => figures[figure] = value;
    }

    /// <summary>Nothing when there is too little to talk about: no starter, no scorer, or a franchise player who didn't play.</summary>
    public static InterviewFacts? Gather(BasketballSeason season, BasketballTeam team, BasketballGameScore game, PlayerProfile profile, string reporter)
    {
        bool hasWon = game.GetWinnerTeamId() == team.id;
        bool isHome = game.homeTeamId == team.id;
        List<BasketballPlayer> starters = team.GetStarters();
        if (season.GetTeamById(isHome ? game.visitorTeamId : game.homeTeamId) is not { } opponent
            || starters.Count == 0
            || game.GetBestScorerInTeam(team, isHome)?.Item1 is not { } scorer)
        {
            return null;
        }

        // Two starters are talked about beside the stars, or beside the franchise player: they are none of these.
        BasketballPlayer? franchisePlayer = season.Mode.FollowsOnePlayer ? MyPlayerEngine.GetInstance().GetPlayerFromSeason(season) : null;
        BasketballPlayer best = team.ListPlayers.MaxBy(player => player.GetSeasonEfficiency())!;
        BasketballPlayer starter = PickBeside(scorer, best, franchisePlayer);
        BasketballPlayer other = PickBeside(scorer, starter, franchisePlayer);

        InterviewFacts facts = new(team, opponent, starter);
        facts.Add("LastAnswer", 0);
        facts.Add("RandomBranch", RandomExtension.NextInt(0, 4));
        facts.Add("RandomBranch2", RandomExtension.NextInt(0, 4));
        facts.Add("CoachName", team.coachName);
        facts.Add("TeamName", team.name);
        facts.Add("IsWin", hasWon ? 1 : 0);
        facts.Add("TeamWinningPercentage", season.GetTeamStatsById(team.id)?.Percentage ?? 0);
        facts.Add("JournalistName", reporter);
        facts.Add("CurrentSeasonDay", season.currentDay);
        facts.Add("SeasonShare", season.currentDay * Percent / season.DaysInSeason);
        facts.Add("IsCollege", season.Mode.IsCollege ? 1 : 0);
        facts.Add("IsHome", isHome ? 1 : 0);
        int scored = isHome ? game.finalHomeTeamScore : game.finalVisitorTeamScore;
        int allowed = isHome ? game.finalVisitorTeamScore : game.finalHomeTeamScore;
        facts.Add("RunsScored", scored);
        facts.Add("RunsAllowed", allowed);
        facts.Add("Margin", scored - allowed);
        facts.Add("StarterName", starter.name);
        facts.Add("StarterPlayerLevel", starter.playerLevel);
        facts.Add("StarterUhea", starter.GetGenderArticle().UcFirst());
        facts.Add("StarterHea", starter.GetGenderArticle());
        facts.Add("StarterHer", starter.GetGenderQualifier());
        facts.Add("StarterAge", starter.age);
        facts.Add("BestScorerName", scorer.name);
        facts.Add("BestPlayerLevel", scorer.playerLevel);
        facts.Add("BestPlayerAge", scorer.age);
        facts.Add("BestPlayerHer", scorer.GetGenderQualifier());
        facts.Add("SecondTeamName", opponent.name);
        facts.Add("IsRivalryGame", opponent.id == team.rivalTeamId ? 1 : 0);
        facts.Add("PlayersReputation", profile.PlayersReputation);
        facts.Add("PressReputation", profile.PressReputation);
        facts.Add("RandomPlayerName", other.name);
        facts.Add("MvpCandidate", best.name);
        // Students have no contracts that anybody could talk about.
        facts.Add("PlayerExpiringContract", season.Mode.IsCollege ? "" : team.ListPlayers.Find(player => player != franchisePlayer && player.LeavesInSummer())?.name ?? "");
        return !season.Mode.FollowsOnePlayer || facts.AddFranchisePlayer(season, game, franchisePlayer) ? facts : null;

        BasketballPlayer PickBeside(params BasketballPlayer?[] known) => starters.FindAll(player => !known.Contains(player)).Sample() ?? starters.Sample()!;
    }

    /// <summary>
    /// Whether all conditions hold. They are joined by "&amp;": "IsWin", "!IsWin", "RunsScored&gt;99", "LastAnswer=2".
    /// </summary>
    public bool Fit(string conditions) => conditions.Split('&', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries).All(Holds);

    /// <summary>A text as it is said, about this game.</summary>
    public string Tell(string template)
    {
        string text = template.PutCoach("COACH", team).PutTeam("OTHERTEAM", opponent);
        foreach ((string token, string fact) in Tokens)
        {
            if (text.Contains(token, StringComparison.Ordinal))
            {
                text = text.PutName(token, names.GetValueOrDefault(fact) ?? this[fact].ToString(CultureInfo.InvariantCulture));
            }
        }

        // In one league all players are women or all are men, so one of them stands for whoever is meant.
        return Career.Texts.ReplaceAllProceduralText(Career.Texts.ReplaceGenderTexts(text, starter), '-');
    }

    private void Add(string fact, double value) => figures[fact] = value;

    private void Add(string fact, string name)
    {
        names[fact] = name;
        figures[fact] = name.Length > 0 ? 1 : 0;
    }

    private bool AddFranchisePlayer(BasketballSeason season, BasketballGameScore game, BasketballPlayer? player)
    {
        Dictionary<string, BasketGameStats> lines = game.GetTeamStats(team.id);
        if (player is null || !lines.TryGetValue(player.id, out BasketGameStats? line))
        {
            return false;
        }

        BasketballPlayer? slumping = team.GetStarters()
            .FindAll(mate => mate != player && lines.TryGetValue(mate.id, out BasketGameStats? played) && played.PointsMade < mate.GetSeasonPtsPerGame() * ShareInASlump)
            .Sample();
        string star = game.GetBestScorerInTeam(opponent, game.homeTeamId == opponent.id)?.Item1.name ?? "";
        Add("PlayerName", player.name);
        Add("PlayerPoints", line.PointsMade);
        Add("PlayerRebounds", line.ReboundsMade);
        Add("PlayerAssists", line.assists);
        Add("PlayerTurnovers", line.turnovers);
        Add("SlumpingPlayerName", slumping?.name ?? "");
        Add("SecondTeamBestPlayer", star);
        Add("SecondTeamBestPlayerName", star);
        Add("SecondTeamRandomPlayerName", star);
        Add("RandomTeamCity", season.ListTeams.FindAll(other => other.city != team.city).Sample()?.city ?? "");
        return true;
    }

    private bool Holds(string condition)
    {
        int sign = condition.IndexOfAny(Comparisons);
        if (sign < 0)
        {
            return condition[0] == '!' ? this[condition[1..]] == 0 : this[condition] != 0;
        }

        double value = this[condition[..sign]];
        double limit = double.Parse(condition.AsSpan(sign + 1), CultureInfo.InvariantCulture);
        return condition[sign] switch
        {
            '<' => value < limit,
            '>' => value > limit,
            _ => value == limit,
        };
    }
}
