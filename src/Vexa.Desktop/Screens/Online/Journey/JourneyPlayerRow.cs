namespace Vexa.Desktop.Screens.Online;

/// <summary>Somebody on a boat of the regatta.</summary>
/// <param name="Stay">Whether he has just come, or is about to go; nothing for all others.</param>
public sealed record JourneyPlayerRow(JourneyPlayer Player, Picture Face, string? Stay) : ListRow<JourneyPlayerCell>
{
    public string Name => Player.Name;

    public int Position => Player.Position;

    public string Points => Player.Ppg;

    public string Rebounds => Player.Rpg;

    public string Assists => Player.Apg;

    public string Shooting => Figures.Whole(Player.ShootingRating);

    public string Threes => Figures.Whole(Player.Shooting3Rating);

    public string Rebounding => Figures.Whole(Player.ReboundsRating);

    public string Passing => Figures.Whole(Player.PassingRating);

    public string Defense => Figures.Whole(Player.DefenseRating);

    /// <param name="player">One of the crew.</param>
    /// <param name="team">His club.</param>
    /// <param name="season">That sails now.</param>
    public static JourneyPlayerRow Of(JourneyPlayer player, JourneyTeam team, int season) => new(
        player,
        GetFace(player, team),
        player.LastSeason == season ? TranslationService.Instance.GetString("journey_last_season")
            : player.FirstSeason == season ? TranslationService.Instance.GetString("journey_first_season")
            : null);

    /// <summary>In the shirt of his club.</summary>
    public static Picture GetFace(JourneyPlayer player, JourneyTeam team, bool hasGround = true) => TeamUiUtils.GetPortrait(
        new Person(player.PlayerId, false, 20 + KeyedChoice.Pick(player.PlayerId, "age", 14), Role.Player),
        new BasketballTeam(team.TeamCity, team.TeamName, team.TeamColor) { Logo = team.GetTeamLogo() },
        hasGround);
}
