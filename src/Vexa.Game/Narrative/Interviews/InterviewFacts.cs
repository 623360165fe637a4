/*
 * Turns one played game into facts that choose an interview's questions and fill in their wording.
 * Gather creates the instance, or returns null, and stores each fact under a fixed key; Fit then
 * tests conditions against the figures, and Tell replaces tokens with names or figures.
 * PressInterview keeps one instance for a whole talk and writes LastAnswer and both reputations
 * through the indexer, so later conditions see what was answered before. A condition text without
 * any parts fits every game. Facts about the franchise player exist only in a mode that follows
 * one player, and reading a missing key throws.
 */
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

    /// <summary>
    /// Holds a key for each fact, the named ones included, because conditions read nothing else.
    /// </summary>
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

    /// <summary>
    /// Reading an unknown key throws KeyNotFoundException, so a misspelt condition fails instead of
    /// counting as 0. Setting changes the figure alone: a name stored under the same key stays.
    /// </summary>
    public double this[string figure]
    {
        get => figures[figure];
        set => figures[figure] = value;
    }

    /// <summary>Nothing when there is too little to talk about: no starter, no scorer, or a franchise player who didn't play.</summary>
    public static InterviewFacts? Gather(BasketballSeason season, BasketballTeam team, BasketballGameScore game, PlayerProfile profile, string reporter)
    {
        bool hasWon = game.GetWinnerTeamId() == team.Id;
        bool isHome = game.HomeTeamId == team.Id;
        List<BasketballPlayer> starters = team.GetStarters();
        if (season.GetTeamById(isHome ? game.VisitorTeamId : game.HomeTeamId) is not { } opponent
            || starters.Count == 0
            || game.GetBestScorerInTeam(team, isHome)?.Item1 is not { } scorer)
        {
            return null;
        }

        // Two starters are talked about beside the stars, or beside the franchise player: they are none of these.
        BasketballPlayer? franchisePlayer = season.Mode.FollowsOnePlayer ? MyPlayerEngine.GetInstance().GetPlayerFromSeason(season) : null;
        BasketballPlayer best = team.ListPlayers.MaxBy(player => player.GetMvpEfficiency())!;
        // Each pick is a random starter outside the listed players, or any starter when nobody
        // else is left. The second pick doesn't exclude the best player: with starters A, B and C,
        // scorer A and best B, the first pick is C and the second is B.
        BasketballPlayer starter = PickBeside(scorer, best, franchisePlayer);
        BasketballPlayer other = PickBeside(scorer, starter, franchisePlayer);

        InterviewFacts facts = new(team, opponent, starter);
        // Stays 0 until the first answer; PressInterview then stores the answer's position,
        // counted from 1.
        facts.Add("LastAnswer", 0);
        // Drawn once and stored, so all conditions of one interview see the same branch.
        facts.Add("RandomBranch", RandomExtension.NextInt(0, 4));
        facts.Add("RandomBranch2", RandomExtension.NextInt(0, 4));
        facts.Add("CoachName", team.CoachName);
        facts.Add("TeamName", team.Name);
        facts.Add("IsWin", hasWon ? 1 : 0);
        facts.Add("TeamWinningPercentage", season.GetTeamStatsById(team.Id)?.Percentage ?? 0);
        facts.Add("JournalistName", reporter);
        facts.Add("CurrentSeasonDay", season.CurrentDay);
        // Day 41 of 82 gives 50. Percent is a double, which keeps the division from dropping the
        // fraction.
        facts.Add("SeasonShare", season.CurrentDay * Percent / season.DaysInSeason);
        facts.Add("IsCollege", season.Mode.IsCollege ? 1 : 0);
        facts.Add("IsHome", isHome ? 1 : 0);
        int scored = isHome ? game.FinalHomeTeamScore : game.FinalVisitorTeamScore;
        int allowed = isHome ? game.FinalVisitorTeamScore : game.FinalHomeTeamScore;
        facts.Add("RunsScored", scored);
        facts.Add("RunsAllowed", allowed);
        // Negative after a defeat: 98 to 105 gives -7, and a condition such as "Margin<-5" holds.
        facts.Add("Margin", scored - allowed);
        facts.Add("StarterName", starter.Name);
        facts.Add("StarterPlayerLevel", starter.PlayerLevel);
        facts.Add("StarterUhea", starter.GetGenderArticle().UcFirst());
        facts.Add("StarterHea", starter.GetGenderArticle());
        facts.Add("StarterHer", starter.GetGenderQualifier());
        facts.Add("StarterAge", starter.Age);
        facts.Add("BestScorerName", scorer.Name);
        facts.Add("BestPlayerLevel", scorer.PlayerLevel);
        facts.Add("BestPlayerAge", scorer.Age);
        facts.Add("BestPlayerHer", scorer.GetGenderQualifier());
        facts.Add("SecondTeamName", opponent.Name);
        facts.Add("IsRivalryGame", opponent.Id == team.RivalTeamId ? 1 : 0);
        // Starting values only: PressInterview adds each answer's effect to these two figures and
        // copies them to the profile when the talk ends.
        facts.Add("PlayersReputation", profile.PlayersReputation);
        facts.Add("PressReputation", profile.PressReputation);
        facts.Add("RandomPlayerName", other.Name);
        facts.Add("MvpCandidate", best.Name);
        // Students have no contracts that anybody could talk about.
        facts.Add("PlayerExpiringContract", season.Mode.IsCollege ? "" : team.ListPlayers.Find(player => player != franchisePlayer && player.LeavesInSummer())?.Name ?? "");
        // The franchise player's facts are added last, and if he has no line in the game the whole
        // result is dropped. For a coach they are left out, so PressInterview checks IsForPlayer
        // before it calls Fit.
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
            // The lookup happens only for tokens in the text, because some facts, such as
            // PlayerPoints, are missing when a coach is interviewed.
            if (text.Contains(token, StringComparison.Ordinal))
            {
                // The name goes first: the figure of a named fact is only 1 or 0. An empty name is
                // not null, so it is put in as it is.
                text = text.PutName(token, names.GetValueOrDefault(fact) ?? this[fact].ToString(CultureInfo.InvariantCulture));
            }
        }

        // In one league all players are women or all are men, so one of them stands for whoever is meant.
        return Career.Texts.ReplaceAllProceduralText(Career.Texts.ReplaceGenderTexts(text, starter), '-');
    }

    private void Add(string fact, double value) => figures[fact] = value;

    /// <summary>
    /// An empty name means that nobody was found: its figure is 0, so a plain condition on it fails
    /// and a "!" condition holds.
    /// </summary>
    private void Add(string fact, string name)
    {
        names[fact] = name;
        figures[fact] = name.Length > 0 ? 1 : 0;
    }

    private bool AddFranchisePlayer(BasketballSeason season, BasketballGameScore game, BasketballPlayer? player)
    {
        Dictionary<string, BasketGameStats> lines = game.GetTeamStats(team.Id);
        if (player is null || !lines.TryGetValue(player.Id, out BasketGameStats? line))
        {
            return false;
        }

        // A teammate needs a line in this game and fewer points than 60% of his average: with a
        // usual 20, he counts at 11 but not at 12. One of those found is drawn at random.
        BasketballPlayer? slumping = team.GetStarters()
            .FindAll(mate => mate != player && lines.TryGetValue(mate.Id, out BasketGameStats? played) && played.PointsMade < mate.GetSeasonPtsPerGame() * ShareInASlump)
            .Sample();
        // One name serves three keys below; without a scorer it is empty and conditions on them
        // see 0.
        string star = game.GetBestScorerInTeam(opponent, game.HomeTeamId == opponent.Id)?.Item1.Name ?? "";
        Add("PlayerName", player.Name);
        Add("PlayerPoints", line.PointsMade);
        Add("PlayerUsualPoints", player.GetSeasonPtsPerGame());
        Add("PlayerRebounds", line.ReboundsMade);
        Add("PlayerAssists", line.Assists);
        Add("PlayerTurnovers", line.Turnovers);
        Add("SlumpingPlayerName", slumping?.Name ?? "");
        Add("SecondTeamBestPlayer", star);
        Add("SecondTeamBestPlayerName", star);
        Add("SecondTeamRandomPlayerName", star);
        Add("RandomTeamCity", season.ListTeams.FindAll(other => other.City != team.City).Sample()?.City ?? "");
        return true;
    }

    /// <summary>
    /// Expects a trimmed, non-empty part, as Fit passes it. A space before the sign would become
    /// part of the key and make the lookup throw.
    /// </summary>
    private bool Holds(string condition)
    {
        int sign = condition.IndexOfAny(Comparisons);
        if (sign < 0)
        {
            // Without a sign the fact is a yes or no: any figure but 0 is a yes, even a negative
            // one.
            return condition[0] == '!' ? this[condition[1..]] == 0 : this[condition] != 0;
        }

        double value = this[condition[..sign]];
        // Signs are one character long: "RunsScored>=100" would leave "=100", which doesn't parse.
        // For whole numbers "RunsScored>99" says the same.
        double limit = double.Parse(condition.AsSpan(sign + 1), CultureInfo.InvariantCulture);
        return condition[sign] switch
        {
            '<' => value < limit,
            '>' => value > limit,
            _ => value == limit,
        };
    }
}
