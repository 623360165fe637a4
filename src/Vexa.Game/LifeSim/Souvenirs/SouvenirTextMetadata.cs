using System.Globalization;

namespace Vexa.Game.LifeSim;

/// <summary>What may be written about a kind of monument, and about the player whom it honours.</summary>
public sealed class SouvenirTextMetadata
{
    private const string Marker = "<p>";
    private const string PositionToken = "POSITION";
    private const string AllStarToken = "ALL_STAR";

    /// <summary>The monument's place, as a visitor reads it.</summary>
    private static readonly Dictionary<StadiumSouvenir.SouvenirSection, string> Places = new()
    {
        [StadiumSouvenir.SouvenirSection.Outdoor] = "square in front of the arena",
        [StadiumSouvenir.SouvenirSection.MainEntrance] = "main entrance",
        [StadiumSouvenir.SouvenirSection.LeftField] = "west stand",
        [StadiumSouvenir.SouvenirSection.CenterField] = "main stand",
        [StadiumSouvenir.SouvenirSection.RightField] = "east stand",
    };

    public StadiumSouvenir.SouvenirMonumentType Type { get; init; }
    public List<string> Descriptions { get; init; } = [];
    public List<string> ListAllStarSections { get; init; } = [];
    public List<string> ListMvpSections { get; init; } = [];
    public List<string> ListPlayerAndDefenderYearSections { get; init; } = [];

    /// <param name="souvenir">The trophy it is built from.</param>
    /// <param name="entityName">Who or what is honoured.</param>
    /// <param name="section">Where it stands.</param>
    /// <param name="player">The honoured player, when it is one.</param>
    public string GenerateDescription(Souvenir souvenir, string entityName, StadiumSouvenir.SouvenirSection section, BasketballPlayer? player)
    {
        string text = ToldTexts.GetInstance().Draw(Descriptions).Replace("SECTION", Places[section], StringComparison.Ordinal);
        if (souvenir.Type is Souvenir.SouvenirType.ROY or Souvenir.SouvenirType.CUP || !HasPosition(souvenir, player))
        {
            text = CutBefore(text, Marker);
        }

        text = souvenir.Type switch
        {
            Souvenir.SouvenirType.CHEF_CONTEST => text.Replace(PositionToken, "chef", StringComparison.Ordinal).Replace("OWN", "their", StringComparison.Ordinal),
            Souvenir.SouvenirType.COTY => text.Replace(PositionToken, "coach", StringComparison.Ordinal),
            _ => text,
        };
        if (player is not null)
        {
            text = AddHonours(text, player);
        }

        string name = player is { nickname.Length: > 0 } ? $"{entityName} aka {player.nickname}" : entityName;
        text = text.Replace(Marker, "", StringComparison.Ordinal).PutName(BaseProceduralTextEngine.NAME_TOKEN, name);
        return Career.Texts.ReplaceAlternativeTexts(text, '|').ShowNames();
    }

    private static bool HasPosition(Souvenir souvenir, BasketballPlayer? player) =>
        player is not null || souvenir.Type is Souvenir.SouvenirType.CHEF_CONTEST or Souvenir.SouvenirType.COTY;

    /// <summary>What comes after the mark doesn't fit this trophy.</summary>
    private static string CutBefore(string text, string mark)
    {
        int end = text.IndexOf(mark, StringComparison.Ordinal);
        return end < 0 ? text : text[..end].TrimEnd(' ', ',', '.') + ".";
    }

    private string AddHonours(string text, BasketballPlayer player)
    {
        text = text.Replace(PositionToken, PlayerUiHelper.GetPlayerPositionLabel(Career.Strings, player).ToLowerInvariant(), StringComparison.Ordinal);
        int allStarGames = player.listTitles.Count(title => title == BasketballPlayer.TITLE_ALL_STAR);
        int positionTitles = player.listTitles.Count(title => title == BasketballPlayer.TITLE_POSITION_YEAR);
        int defenderTitles = player.listTitles.Count(title => title == BasketballPlayer.TITLE_DEFENDER_YEAR);
        text = text.Replace(AllStarToken, "", StringComparison.Ordinal);
        if (allStarGames > 0)
        {
            text += " " + ListAllStarSections.Sample()?.Replace("AS", Write(allStarGames), StringComparison.Ordinal);
        }

        if (player.IsMvp())
        {
            text += " " + ListMvpSections.Sample();
        }

        if (positionTitles > 0 && defenderTitles > 0)
        {
            text += " " + ListPlayerAndDefenderYearSections.Sample()?
                .Replace("DEFENDER", Write(defenderTitles), StringComparison.Ordinal)
                .Replace("POSITIONYEAR", Write(positionTitles), StringComparison.Ordinal);
        }

        return Career.Texts.ReplaceGenderTexts(text, player);
    }

    private static string Write(int count) => count.ToString(CultureInfo.InvariantCulture);
}
