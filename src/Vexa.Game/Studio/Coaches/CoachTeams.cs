namespace Vexa.Game.Studio;

/// <summary>The teams of other coaches, made when somebody meets them.</summary>
internal static class CoachTeams
{
    private const int PlayersCount = 10;
    private const int PositionsCount = 5;
    private const int Spread = 3;

    /// <summary>A player stays with his coach that long; one of the ten leaves every four weeks.</summary>
    private const int WeeksOfPlayer = 40;

    /// <summary>
    /// The team stays as it is for a week. Its players come and go over the months, its plans are its coach's habits, and its id is his,
    /// which gives him the same face every time.
    /// </summary>
    public static BasketballTeam Create(Coach coach, double strength, int week)
    {
        LocalRival person = coach.Person;
        BasketballTeam team = Create(person.GamerTag, person.Team, strength, week);
        team.Id = person.Id;
        team.CoachName = person.CoachName;
        return team;
    }

    /// <summary>Ten players whose ratings lie around a strength from 1 to 99.</summary>
    /// <param name="key">The same key gives the same players.</param>
    /// <param name="identity">City, name, colour and emblem.</param>
    /// <param name="strength">An average league club wins half of its matches against 57.</param>
    /// <param name="week">When they play.</param>
    public static BasketballTeam Create(string key, TeamAvatar identity, double strength, int week)
    {
        CompactTeam compact = CreateCompact(key, identity, strength, week);
        return GameWorld.Current.Random.DrawFor($"{key} team", () =>
        {
            BasketballTeam team = compact.CreateBasketballTeam();
            team.ChangeStrategy();

            // Where all are as good as stars, a club would play for its best guard every time.
            team.MainOffenseStrategy = BasketballTeam.DrawOffense();
            return team;
        });
    }

    /// <inheritdoc cref="Create(string, TeamAvatar, double, int)"/>
    public static CompactTeam CreateCompact(string key, TeamAvatar identity, double strength, int week) => new()
    {
        City = identity.City,
        Name = identity.Name,
        Color = identity.Color,
        Logo = identity.Logo,
        ListPlayers = [.. Enumerable.Range(0, PlayersCount).Select(place => GameWorld.Current.Random.DrawFor(
            $"{key} player {place} {(week + place * (WeeksOfPlayer / PlayersCount)) / WeeksOfPlayer}", () => DrawPlayer(place, strength)))],
    };

    /// <summary>A club that nobody coaches; the same key always gives the same one.</summary>
    public static TeamAvatar DrawIdentity(string key) => GameWorld.Current.Random.DrawFor(key, () =>
    {
        TeamData teams = DataContainer.Instance.GetTeamData();
        TeamName name = teams.ListTeamNames.Sample() ?? new TeamName();
        return new TeamAvatar(teams.ListCities.Sample()?.Name ?? "", name.Name, teams.ListColors.Sample()?.Code ?? "", name.Logo);
    });

    private static CompactPlayer DrawPlayer(int place, double strength)
    {
        ProceduralTextMetadata words = GameAssets.Get<ProceduralTextMetadata>();
        return new CompactPlayer
        {
            Id = place + 1,
            Name = words.ListLastNames.GenerateText(),
            Position = place % PositionsCount,
            Level = SportsPlayer.PlayerLevelNormal,
            Gender = Npc.GenderMale,
            Shooting = Rate(strength),
            Shooting3 = Rate(strength),
            Rebounds = Rate(strength),
            Passing = Rate(strength),
            Defense = Rate(strength),
        };
    }

    private static int Rate(double strength) => Math.Clamp((int)Math.Round(strength + RandomExtension.NextDouble(-Spread, Spread)), 1, 99);
}
