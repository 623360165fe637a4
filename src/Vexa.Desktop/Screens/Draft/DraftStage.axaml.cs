using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Markup.Xaml.MarkupExtensions;

namespace Vexa.Desktop.Screens.Draft;

/// <summary>The stage of the draft day, in the colours of the club that has just picked: the class lines up on it in its new jerseys.</summary>
public sealed partial class DraftStage : GameControl
{
    private const int ShownFavorites = 4;

    /// <summary>In the units of a portrait.</summary>
    private static readonly Size FavoritePlace = new(200, 270);

    public DraftStage()
    {
        InitializeComponent();
        StartButton.Click += (_, _) => Started?.Invoke();
        AutoPickButton.Click += (_, _) => ScoutsAsked?.Invoke();
        BackButton.Click += (_, _) => Left?.Invoke();
    }

    public event Action? Started;

    /// <summary>The coach wants his scouts to pick.</summary>
    public event Action? ScoutsAsked;

    /// <summary>The coach wants to see one of his favourites.</summary>
    public event Action<BasketballPlayer>? FavoriteOpened;

    public event Action? Left;

    /// <summary>Before the first pick. Who follows one player only watches, whatever his club may do.</summary>
    public void Welcome(BasketballTeam team, int? firstPick, BasketballSeason season, IReadOnlyList<BasketballPlayer> prospects)
    {
        Wear(team);
        Photo.Gather(prospects, team);
        Overline.Text = $"{team}";
        Headline.Text = Career.Mode.LeadsTeam && firstPick is { } number ? GetString("draft_hint_pick_number_formatter", number) : GetString("draft_hint_no_pick");
        Underline.Text = NextStepsCard.GetDraftHint(season);
        StartButton.IsVisible = true;
    }

    public void ShowClock(DraftSlot slot)
    {
        StartButton.IsVisible = false;
        Clock.IsVisible = true;
        ClockEmblem.Source = TeamUiUtils.GetTeamLogo(slot.Owner);
        ClockPick.Text = GetString("label_and_text", GetString("draft_on_the_clock"), GetString("draft_clock", slot.Round, slot.Number).LcFirst());
        ClockTeam.Text = $"{slot.Owner}";
        ClockFrom.Text = slot.From is { } from ? GetString("draft_pick_from", from.City) : null;
        ClockFrom.IsVisible = slot.From is not null;
    }

    /// <summary>The coach's own turn takes the whole stage: his favourites that are still there step forward.</summary>
    /// <param name="mayScoutsPick">Whether his scouts may do it for him.</param>
    /// <param name="canScoutsPick">Whether he has enough of them.</param>
    public void CallCoach(DraftSlot slot, IEnumerable<ProspectFile> favorites, bool mayScoutsPick, bool canScoutsPick)
    {
        Wear(slot.Owner);
        StartButton.IsVisible = Clock.IsVisible = PickLine.IsVisible = false;
        AutoPickButton.IsVisible = mayScoutsPick;
        AutoPickButton.IsEnabled = canScoutsPick;
        ToolTip.SetTip(AutoPickButton, canScoutsPick ? null : GetString("draft_auto_pick_error"));
        Overline.Text = GetString("draft_clock", slot.Round, slot.Number);
        Headline.Text = GetString("draft_your_turn");
        List<ProspectFile> shown = [.. favorites.Take(ShownFavorites)];
        Underline.Text = GetString(shown.Count > 0 ? "draft_your_turn_favorites" : "draft_your_turn_hint");
        Underline.Classes.Remove("report");
        Favorites.Children.Clear();
        Favorites.Children.AddRange(shown.Select(CreateFavorite));
        Favorites.Columns = ShownFavorites;
        Favorites.IsVisible = shown.Count > 0;
        Photo.IsVisible = shown.Count == 0;
        Photo.MakeRoom(slot.Owner);
        FxManager.Instance.PlaySound(FxManager.AvailableSounds.SUCCESS, true);
    }

    /// <param name="report">What the coach's own scouts said of him.</param>
    public void Announce(DraftPick pick, string report)
    {
        AutoPickButton.IsVisible = Favorites.IsVisible = false;
        if (pick.Player is not BasketballPlayer player)
        {
            return;
        }

        Wear(pick.Team);
        Photo.IsVisible = PickLine.IsVisible = true;
        Photo.Join(player, pick.Team);
        Overline.Text = GetString("draft_announcement", pick.Number, pick.Team);
        Headline.Text = player.Name;
        PickPosition.Position = player.Position;
        PickOrigin.Text = DraftTexts.GetOrigin(player);
        Underline.Text = report;
        Underline.Classes.Set("report", true);
    }

    private void Wear(SportsTeam team)
    {
        Look.SetTeamColor(this, TeamUiUtils.GetTeamColor(team));
        Curtain.Team = team;
    }

    private Button CreateFavorite(ProspectFile file)
    {
        Border plate = new()
        {
            // As dark by day as the stage, which wears its own mode.
            [!Border.BackgroundProperty] = new DynamicResourceExtension("s1"),
            CornerRadius = new CornerRadius(8),
            Padding = new Thickness(12, 8),
            Margin = new Thickness(8, 0, 8, 16),
            VerticalAlignment = VerticalAlignment.Bottom,
            Child = new Grid
            {
                ColumnDefinitions = new ColumnDefinitions("Auto,*"),
                ColumnSpacing = 10,
                Children =
                {
                    new PositionBadge { Position = file.Player.Position, VerticalAlignment = VerticalAlignment.Center },
                    InSecondColumn(new StackPanel
                    {
                        Children =
                        {
                            new Widgets.NameText { Text = file.Player.Name, FontSize = 15, FontWeight = Avalonia.Media.FontWeight.Bold },
                            new TextBlock { Text = GetString(file.IsRevealed ? "draft_rating_formatter" : "draft_status_interesting", file.Rating), Classes = { "caption", "second" } },
                        },
                    }),
                },
            },
        };
        PictureView person = DraftClassPhoto.Show(file.Player, null, "smile");
        PlanPanel place = new() { Plan = FavoritePlace };
        if (person.Source is PortraitPicture portrait)
        {
            // He stands upright behind his plate, which covers the end of his portrait.
            StandingPicture standing = new(portrait, FavoritePlace.Height - PortraitPicture.Side);
            person.Source = standing;
            place.Add(person, new Rect(new Point(0, -StandingPicture.Above), standing.Frame));
        }
        else
        {
            place.Add(person, new Rect(FavoritePlace));
        }

        Button favorite = new() { Classes = { "favorite" }, Content = new Panel { Children = { place, plate } } };
        favorite.Click += (_, _) => FavoriteOpened?.Invoke(file.Player);
        return favorite;

        static Control InSecondColumn(Control control)
        {
            Grid.SetColumn(control, 1);
            return control;
        }
    }
}
