using Material.Icons;

namespace Vexa.Desktop.Screens.MyPlayer;

/// <summary>What a franchise player pays with.</summary>
/// <param name="Icon">Stands before an amount.</param>
/// <param name="Key">The text that names a price.</param>
/// <param name="Index">Of its name.</param>
public sealed record Purse(MaterialIconKind Icon, string Key, int Index)
{
    public static readonly Purse FranchisePoints = new(MaterialIconKind.StarCircleOutline, "my_player_purse_points", 0);
    public static readonly Purse ShoeCoins = new(MaterialIconKind.ShoeSneaker, "my_player_purse_coins", 1);

    /// <summary>Of his team.</summary>
    public static readonly Purse SkillPoints = new(MaterialIconKind.FamilyTree, "my_player_purse_skills", 2);

    public string Name => TranslationService.Instance.GetStringArray("my_player_purses")[Index];

    /// <summary>"8,000 franchise points".</summary>
    public string Describe(int price) => string.Format(System.Globalization.CultureInfo.CurrentCulture, TranslationService.Instance.GetString(Key), price);
}
