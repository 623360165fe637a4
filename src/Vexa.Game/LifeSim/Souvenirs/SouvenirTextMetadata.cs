using System.Globalization;

namespace Vexa.Game.LifeSim;

/// <summary>What may be written about a kind of monument that is built from certain trophies, and about the player whom it honours.</summary>
public sealed class SouvenirTextMetadata
{
    private const string Marker = "<p>";

    /// <summary>The monument's place, as a visitor reads it.</summary>
    private static readonly Dictionary<StadiumSouvenir.SouvenirSection, string> Places = new()
    {
        [StadiumSouvenir.SouvenirSection.Outdoor] = "square outside",
        [StadiumSouvenir.SouvenirSection.MainEntrance] = "main entrance",
        [StadiumSouvenir.SouvenirSection.LeftField] = "left wing",
        [StadiumSouvenir.SouvenirSection.CenterField] = "main hall",
        [StadiumSouvenir.SouvenirSection.RightField] = "right wing",
    };

    public StadiumSouvenir.SouvenirMonumentType Type { get; init; }
    public List<Souvenir.SouvenirType> ListTrophies { get; init; } = [];

    /// <summary>What follows the mark in them is about a player's position.</summary>
    public List<string> Descriptions { get; init; } = [];

    // For figures that may be 1.

    public List<string> ListAllStarSections { get; init; } = [];
    public List<string> ListMvpSections { get; init; } = [];
    public List<string> ListPlayerAndDefenderYearSections { get; init; } = [];

    /// <param name="souvenir">The trophy it is built from.</param>
    /// <param name="entityName">Who or what is honoured.</param>
    /// <param name="section">Where it stands.</param>
    /// <param name="player">The honoured player, when it is one whom the league still knows.</param>
    public string GenerateDescription(Souvenir souvenir, string entityName, StadiumSouvenir.SouvenirSection section, BasketballPlayer? player)
    {
        string[] parts = ToldTexts.GetInstance().Draw(Descriptions).Replace("SECTION", Places[section], StringComparison.Ordinal).Split(Marker);
        string text = parts[0];
        if (player is not null)
        {
            // A rookie is still looking for his position.
            text = AddHonours(souvenir.Type == Souvenir.SouvenirType.ROY ? text : string.Concat(parts), player);
        }

        string name = player is { Nickname.Length: > 0 } ? $"{entityName} aka {player.Nickname}" : entityName;
        return Career.Texts.ReplaceAlternativeTexts(text.PutName(BaseProceduralTextEngine.NameToken, name), '|').ShowNames();
    }

    private string AddHonours(string text, BasketballPlayer player)
    {
        text = text.Replace("POSITION", PlayerUiHelper.GetPlayerPositionLabel(Career.Strings, player).ToLowerInvariant(), StringComparison.Ordinal);
        int allStarGames = player.CountTitles(BasketballPlayer.TitleAllStar);
        int positionTitles = player.CountTitles(BasketballPlayer.TitlePositionYear);
        int defenderTitles = player.CountTitles(BasketballPlayer.TitleDefenderYear);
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
