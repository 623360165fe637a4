using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Online;

/// <summary>An event player on a shelf: his jersey, what he can do, and his price. Some don't say their name until the coach has them.</summary>
public sealed partial class MpLiveShopCell : Border
{
    private const float LightOfSecret = 0.45f;

    public MpLiveShopCell() => InitializeComponent();

    /// <summary>The coach wants him.</summary>
    public event Action? Clicked;

    protected override Type StyleKeyOverride => typeof(Border);

    /// <param name="player">Who it is.</param>
    /// <param name="club">Whose jersey he will wear.</param>
    /// <param name="price">Below 1 there is nothing to buy.</param>
    /// <param name="isPromo">The week's own guest, whom everybody knows.</param>
    /// <param name="isAlreadyInCollection">The coach has had him.</param>
    public void SetPlayer(MpEventPlayer player, BasketballTeam club, int price, bool isPromo, bool isAlreadyInCollection)
    {
        bool isSecret = IsHidden(player, isPromo, isAlreadyInCollection);
        JerseyPicture jersey = TeamUiUtils.GetJersey(club) with { Word = club.city, Number = player.JerseyNumber };
        Jersey.Source = isSecret ? new UnlitPicture(jersey, LightOfSecret) : jersey;
        PlayerName.Text = GetShownName(player, isPromo, isAlreadyInCollection);
        PlayerNickname.Text = isSecret || player.Nickname.Length == 0 ? " " : Figures.Nickname(player.Nickname);
        PlayerSubtitle.Text = GetSubtitle(player);
        ShowGrades(player);
        PromoBadge.IsVisible = isPromo;
        AlreadyCollectedLabel.IsVisible = isAlreadyInCollection;
        CellButton.Name = "Sign" + player.EventId;
        CellButton.IsVisible = price >= 1;
        CellButton.Content = Figures.Grouped(price);
        AutomationProperties.SetName(CellButton, $"{PlayerName.Text}, {Figures.Grouped(price)}");
    }

    public static string GetSubtitle(MpEventPlayer player)
    {
        TranslationService words = TranslationService.Instance;
        string? position = words.GetStringArray("player_positions").ElementAtOrDefault(player.Position.ToInt());
        return position is null ? words.GetString("mp_live_shop_any_position", player.Age) : words.GetString("mp_live_shop_subtitle_formatter", player.Age, position);
    }

    /// <summary>His name, if he says it.</summary>
    public static string GetShownName(MpEventPlayer player, bool isPromo, bool isAlreadyInCollection) =>
        IsHidden(player, isPromo, isAlreadyInCollection) ? TranslationService.Instance.GetString("mp_live_shop_secret") : player.Name;

    private static bool IsHidden(MpEventPlayer player, bool isPromo, bool isAlreadyInCollection) => player.IsSecret && !isPromo && !isAlreadyInCollection;

    private void ShowGrades(MpEventPlayer player)
    {
        int[] ratings = [player.ShootingRating, player.Shooting3Rating, player.ReboundsRating, player.PassingRating, player.DefenseRating];
        Grades.Children.Clear();
        foreach ((int rating, string title) in ratings.Zip(RatingLine.ListTitles()))
        {
            LetterChip chip = new() { Grade = BasketballRatingHelper.GetRatingLetter(rating), Width = double.NaN, MinWidth = 0 };
            ToolTip.SetTip(chip, title);
            Grades.Children.Add(chip);
        }
    }

    private void OnCellClick(object? sender, RoutedEventArgs e) => Clicked?.Invoke();
}
