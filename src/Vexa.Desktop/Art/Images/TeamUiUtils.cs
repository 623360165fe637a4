using Avalonia.Media;

namespace Vexa.Desktop.Art;

/// <summary>What a team looks like: its logo, colours and jersey.</summary>
public static class TeamUiUtils
{
    private const float DarkModeFactor = 1.5f;
    private const int AgeOfDuellist = 25;

    /// <summary>The logo that the user brought along, or the team's emblem.</summary>
    public static Picture GetTeamLogo(SportsTeam team) =>
        (team.CustomLogoUrl is { Length: > 0 } custom ? CustomPictures.Instance.GetLogo(custom) : null) ?? new EmblemPicture(GetDesign(team));

    /// <summary>An emblem in its own colours.</summary>
    public static Picture GetTeamLogo(string logo) => new EmblemPicture(EmblemDesign.Of(logo));

    /// <summary>An emblem in a team's colour.</summary>
    public static Picture GetTeamLogo(string logo, string color) => new EmblemPicture(EmblemDesign.Of(logo, ParseColor(color)));

    public static Color GetTeamColor(SportsTeam team) => ParseColor(team.Color);

    /// <summary>With <paramref name="isOnDark"/> the colour is lightened until it shows on a dark ground.</summary>
    public static Color GetTeamColor(SportsTeam team, bool isOnDark) =>
        isOnDark ? ToColor(ColorUtils.Lighter(ColorUtils.ParseColor(team.Color), DarkModeFactor, true)) : GetTeamColor(team);

    /// <summary>The roofs behind the club: of its own city, or of the one that the user likes better.</summary>
    public static Picture GetBackground(SportsTeam team) => new SkylinePicture(team.CustomBackgroundUrl is { Length: > 0 } chosen ? chosen : team.City);

    /// <summary>A club that never chose a kit plays in its own colours, with a pattern that suits its emblem.</summary>
    public static JerseyPicture GetJersey(SportsTeam team)
    {
        if (GameColor.FromHex(team.JerseyBaseColor) is { } ground)
        {
            return new JerseyPicture(
                ToColor(ground),
                ParseColor(team.JerseyMainColor),
                ParseColor(team.JerseyAccentColor),
                team.JerseyPattern);
        }

        JerseyPicture jersey = GetJersey(team.Logo, GetDesign(team));
        return team.JerseyPattern > 0 ? jersey with { Pattern = team.JerseyPattern } : jersey;
    }

    /// <summary>The colours and the pattern that go with an emblem.</summary>
    public static JerseyPicture GetJersey(string logo, EmblemDesign design) =>
        new(design.First, Tones.Paper, design.Second, KeyedChoice.Pick(logo, "pattern", JerseyPicture.PatternCount + 1));

    public static JerseyPicture GetJersey(SportsTeam team, int number) => GetJersey(team) with { Number = number };

    /// <summary>
    /// For rows that copy what they show. Who has no team yet wears the colours of his university. A picture that still has to be downloaded
    /// appears the next time.
    /// </summary>
    public static Picture GetPortrait(SportsPlayer player, SportsTeam? team, bool hasGround = true)
    {
        Person person = Avatar.Of(player);
        return team is null
            ? FindOwnPicture(person) ?? GetPortrait(person, GetUniversityColor(player.UniversityId), Tones.Paper, hasGround)
            : GetPortrait(person, team, hasGround);
    }

    /// <summary>Somebody who came for a duel.</summary>
    public static Picture GetPortrait(MpMyPlayerProfile player, SportsTeam? team)
    {
        string id = player.PlayerId ?? player.PlayerName;
        return GetPortrait(Avatar.Of(player.AvatarUrl ?? "", id, player.IsFemale, AgeOfDuellist), team, hasGround: false);
    }

    /// <summary>
    /// The picture that the user brought along; else drawn, dressed in the team's colours, on a ground of them unless the place has its own.
    /// </summary>
    public static Picture GetPortrait(Person person, SportsTeam? team, bool hasGround)
    {
        if (FindOwnPicture(person) is { } own)
        {
            return own;
        }

        if (team is null)
        {
            return GetPortrait(person, Look.HouseColor, Tones.Paper, hasGround);
        }

        JerseyPicture jersey = GetJersey(team);
        return new PortraitPicture(Casting.GetFace(person), Outfit.For(person, jersey.Base, jersey.Accent), hasGround ? GetTeamColor(team) : null);
    }

    private static Picture? FindOwnPicture(Person person) => person.OwnPicture is { } own ? CustomPictures.Instance.FindAvatar(own.Address, own.Id) : null;

    /// <summary>Drawn, whatever picture he has.</summary>
    internal static PortraitPicture GetPortrait(Person person, Color kit, Color trim, bool hasGround) =>
        new(Casting.GetFace(person), Outfit.For(person, kit, trim), hasGround ? kit : null);

    private static Color GetUniversityColor(int universityId)
    {
        List<City> cities = DataContainer.Instance.GetTeamData().ListCities;
        return ParseColor(cities[KeyedChoice.Pick($"university{universityId}", "color", cities.Count)].Color);
    }

    internal static EmblemDesign GetDesign(SportsTeam team)
    {
        EmblemDesign design = EmblemDesign.Of(team.Logo, GetTeamColor(team));
        return design with { Motif = LeagueMotifs.Instance.Find(team, design.Motif) };
    }

    /// <summary>A colour as careers and catalogues write it; the house's where none is written.</summary>
    public static Color ParseColor(string? code) => string.IsNullOrEmpty(code) ? Look.HouseColor : ToColor(ColorUtils.ParseColor(code));

    /// <summary>"#0A8F8F".</summary>
    public static string GetCode(Color color) => $"#{color.R:X2}{color.G:X2}{color.B:X2}";

    public static Color ToColor(GameColor color) => new(ToByte(color.A), ToByte(color.R), ToByte(color.G), ToByte(color.B));

    private static byte ToByte(float channel) => (byte)MathF.Round(Math.Clamp(channel, 0, 1) * byte.MaxValue);
}
