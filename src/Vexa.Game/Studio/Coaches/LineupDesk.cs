namespace Vexa.Game.Studio;

/// <summary>Takes the team against which others play, and finds out where a newcomer belongs.</summary>
internal sealed class LineupDesk : StudioDesk
{
    private const string Folder = "Lineups";
    private const int FewestPlayers = 10;
    private const int MostLetters = 8_000_000;

    // Against teams of each of seven strengths, which takes a third of a second. With fewer games luck would move the rating by a whole league,
    // and a newcomer would lose all evening. The sum of the parts that were won tells at which strength half are won.
    private const int GamesAStrength = 75;
    private const int WeakestTeam = 30;
    private const int StepOfStrength = 10;
    private const int StrengthsCount = 7;

    public override IReadOnlyList<string> Paths => ["game/lineup"];

    public override object? Answer(StudioRequest request, StudioAccount account)
    {
        string json = request["team"];
        BasketballTeam team = Read(json);
        Welcome(team, account);
        account.CoachName = request["coachName"];
        SaveManager.Save(json, account.Id, Folder);
        return new MpApiResponse { Success = true };
    }

    public override void Describe(StudioAccount account, StudioVisitor visitor, StudioUser user) =>
        (user.HasTeam, user.Name) = (account.Ranked.Elo > 0, account.CoachName.Length > 0 ? account.CoachName : user.Name);

    /// <summary>The team as it was sent last; nothing before the first time.</summary>
    public static string? FindTeam(StudioAccount account) => SaveManager.Load<string>(account.Id, Folder);

    /// <summary>Another club than the last one, or the first: it stands where it stood when he left it, or finds its own place.</summary>
    private static void Welcome(BasketballTeam team, StudioAccount account)
    {
        RankedGames ranked = account.Ranked;
        // Accounts once knew their club by its lineup alone.
        string? last = ranked.Club ?? (FindTeam(account) is { } sent ? Read(sent).Id : null);
        ranked.Club = team.Id;
        if (ranked.Elo > 0)
        {
            if (last is null || last == team.Id)
            {
                return;
            }

            ranked.Clubs[last] = ranked.Elo;
        }

        ranked.Elo = ranked.Clubs.Remove(team.Id, out int known) ? known : OnlineElo.OfStrength(Measure(team));
        ranked.Weeks[StudioClock.ThisWeek] = Math.Max(ranked.Elo, ranked.Weeks.GetValueOrDefault(StudioClock.ThisWeek));
        account.ForgetOpponents();
        account.Arena.ChangeClub(last, team.Id);
    }

    private static BasketballTeam Read(string json)
    {
        try
        {
            return json.Length <= MostLetters && JsonConverter.FromJson<BasketballTeam>(json) is { ListPlayers.Count: >= FewestPlayers } team
                ? team
                : throw new StudioRefusal("studio_refused_lineup");
        }
        catch (Exception exception) when (exception is System.Text.Json.JsonException or NotSupportedException)
        {
            throw new StudioRefusal("studio_refused_unreadable");
        }
    }

    private static double Measure(BasketballTeam team)
    {
        TeamAvatar anybody = new("", "Test", "#808080", "");
        int won = 0;
        for (int place = 0; place < StrengthsCount; place++)
        {
            for (int game = 0; game < GamesAStrength; game++)
            {
                BasketballTeam other = CoachTeams.Create($"measure{place} {game}", anybody, WeakestTeam + place * StepOfStrength, 0);
                won += Wins(RecordCopy.Of(team), other) ? 1 : 0;
            }
        }

        return WeakestTeam - StepOfStrength / 2.0 + StepOfStrength * won / (double)GamesAStrength;
    }

    private static bool Wins(BasketballTeam home, BasketballTeam visitor)
    {
        BasketballGame game = new(home, visitor, false, true) { CoachTeamId = home.Id };
        game.PlayToEnd();
        return game.HomeTeamScore > game.VisitorTeamScore;
    }
}
