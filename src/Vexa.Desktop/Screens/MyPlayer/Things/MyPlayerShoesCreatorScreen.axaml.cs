/*
 * Lets the user design a pair from a model, six colours, bonuses and a name, prices it as he works
 * and hands the result to MyPlayerEngine. Handlers change model, colors or selectedPart and then
 * call UpdateDesignUi, ShowModels or UpdateStatsUi to draw what depends on them. The lists colors,
 * labels and LabelRows share one index with ShoePart.All, so their orders have to agree. While
 * isFilling is set, selections made by code aren't taken for the user's, and isMade locks the
 * screen once the pair exists.
 */
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Interactivity;
using Avalonia.Layout;
using Avalonia.Media;
using Avalonia.Media.Immutable;
using Avalonia.Threading;

namespace Vexa.Desktop.Screens.MyPlayer;

/// <summary>A shoe taken apart: the franchise player gives each part its colour, says what the pair does for him, and has it made.</summary>
public sealed partial class MyPlayerShoesCreatorScreen : AbstractMyFranchisePlayerScreen
{
    private const double DotSize = 28;

    /// <summary>The rows in which the names of the parts stand, each near what it names.</summary>
    private static readonly int[] LabelRows = [0, 1, 2, 2, 4, 5];

    private readonly List<ToggleButton> labels = [];
    private readonly BonusLine[] bonuses;
    private readonly Color[] colors;
    private int selectedPart = 1;
    private int model;
    /// <summary>
    /// Setting a selection in code raises the same event as a click; without this flag the handlers
    /// would start another redraw from inside the first.
    /// </summary>
    private bool isFilling;
    private bool isMade;

    public MyPlayerShoesCreatorScreen()
    {
        InitializeComponent();
        colors = DrawColors();
        foreach ((int part, string name) in GetStringArray("my_player_shoe_creator_parts").Index())
        {
            AddLabel(part, name);
        }

        bonuses = [.. RatingLine.ListTitles().Select(title => new BonusLine(title))];
        Array.ForEach(bonuses, line => line.Changed += UpdateStatsUi);
        Bonuses.Children.AddRange(bonuses);
        Palette.ItemsSource = ColorTile.ListAll();
    }

    private string ShoeName => Strings.CleanInput(NameField.Text ?? "");

    private ShoePicture Picture => new(ShoePicture.Models[model], ShoeColors.Of(colors));

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        UpdateDesignUi();
        ShowModels();
        UpdateStatsUi();
        if (!fromBack)
        {
            // The field can't take the focus before it has been loaded into the window, so the
            // call waits in the queue at Loaded priority.
            Dispatcher.UIThread.Post(() => NameField.Focus(), DispatcherPriority.Loaded);
        }
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_MY_PLAYER_SHOE_CREATOR";

    /// <summary>A pair that is being made closes the workshop by itself.</summary>
    public override bool CanLeave() => !isMade;

    /// <summary>Begins with the colours of a pair that somebody else has thought of.</summary>
    private static Color[] DrawColors()
    {
        ShoeColors known = ShoeColors.Of(GetMetadata().MyPlayerItems.ListItems.Sample()!);
        // The order is that of the part indexes, with the upper at 1, and CreateShoe stores it as
        // CustomColor1 to CustomColor6.
        return [known.Laces, known.Upper, known.Stripe, known.Toe, known.Midsole, known.Sole];
    }

    private void AddLabel(int part, string name)
    {
        // UpdateDesignUi casts this content back and paints its first child, so the dot has to
        // stay first in the StackPanel.
        ToggleButton label = new()
        {
            Classes = { "part" },
            HorizontalAlignment = ShoePart.All[part].Piece == "upper" ? HorizontalAlignment.Right : HorizontalAlignment.Left,
            Content = new StackPanel
            {
                Orientation = Orientation.Horizontal,
                Spacing = 10,
                Children = { new Border { Classes = { "dot" }, Width = DotSize, Height = DotSize, CornerRadius = new(DotSize / 2), BorderThickness = new(2) }, new TextBlock { Text = name, VerticalAlignment = VerticalAlignment.Center } },
            },
        };
        label.Click += (_, _) => SelectPart(part);
        // Parts 2 and 3 both stand in row 2. A part beyond the sixth would be out of range here.
        Grid.SetRow(label, LabelRows[part]);
        labels.Add(label);
        Labels.Children.Add(label);
    }

    private void SelectPart(int part)
    {
        selectedPart = part;
        UpdateDesignUi();
    }

    private void UpdateDesignUi()
    {
        isFilling = true;
        ShoePicture picture = Picture;
        Shoe.Shoe = picture;
        Preview.Source = picture;
        Lines.Connect(Shoe, labels, model);
        foreach ((int part, ToggleButton label) in labels.Index())
        {
            // A click on the label already chosen has just unchecked it, and this checks it again.
            label.IsChecked = part == selectedPart;
            ((Border)((StackPanel)label.Content!).Children[0]).Background = new ImmutableSolidColorBrush(colors[part]);
        }

        PartName.Text = GetStringArray("my_player_shoe_creator_parts")[selectedPart];
        // No tile is selected if the palette lacks the colour, as may happen with one drawn from
        // the catalogue.
        Palette.SelectedItem = Palette.Items.OfType<ColorTile>().FirstOrDefault(tile => tile.Color == colors[selectedPart]);
        isFilling = false;
    }

    /// <summary>All models in the colours of this one.</summary>
    private void ShowModels()
    {
        isFilling = true;
        Models.ItemsSource = ShoePicture.Models.Select((name, index) => new ArtTile(Picture with { Model = name }, Figures.OutOf(index + 1, ShoePicture.Models.Count), index)).ToList();
        // New items drop the old selection, so it is set again from model.
        Models.SelectedIndex = model;
        isFilling = false;
    }

    private void UpdateStatsUi()
    {
        if (CoachTeam is not { } team)
        {
            return;
        }

        int price = GetMetadata().MyPlayerItems.GetDesignPrice(CreateShoe());
        // The first hindrance wins: an empty name, then a price of 0, then too few points. With a
        // name, a price of 300 and 250 points, the button is disabled and its tip shows the price
        // error.
        string? missing = ShoeName.Length == 0 ? "my_player_shoe_creator_name"
            : price == 0 ? "my_player_shoe_creator_price_error_zero"
            : team.SkillPoints < price ? "my_player_shoe_creator_price_error"
            : null;
        Owned.Text = Figures.Grouped(team.SkillPoints);
        MakeButton.Content = price == 0 ? GetString("my_player_shoe_creator_make_free") : GetString("my_player_shoe_creator_make", price);
        MakeButton.IsEnabled = missing is null;
        ToolTip.SetTip(MakeButton, missing is null ? null : GetString(missing));
    }

    /// <summary>
    /// Builds the pair from the present state without an id, since UpdateStatsUi calls it just to
    /// learn the price; OnValidateClick adds the id to the one it submits. The bonus indexes follow
    /// the order of RatingLine.ListTitles.
    /// </summary>
    private MyPlayerItem CreateShoe()
    {
        string[] codes = [.. colors.Select(TeamUiUtils.GetCode)];
        return new MyPlayerItem
        {
            Name = ShoeName,
            Rarity = MyPlayerItem.ItemRarity.Epic,
            TemplateId = model,
            Description = GetString("my_player_shoe_creator_desc"),
            ShootingBonus = bonuses[0].Bonus,
            Shooting3Bonus = bonuses[1].Bonus,
            ReboundsBonus = bonuses[2].Bonus,
            PassingBonus = bonuses[3].Bonus,
            DefenseBonus = bonuses[4].Bonus,
            UseCustomColors = true,
            CustomColor1 = codes[0],
            CustomColor2 = codes[1],
            CustomColor3 = codes[2],
            CustomColor4 = codes[3],
            CustomColor5 = codes[4],
            CustomColor6 = codes[5],
        };
    }

    private void OnModelSelected(object? sender, SelectionChangedEventArgs e)
    {
        if (!isFilling && Models.SelectedIndex >= 0)
        {
            // The tiles show all models in the same colours, so a new choice needs no ShowModels,
            // while a new colour does.
            model = Models.SelectedIndex;
            UpdateDesignUi();
        }
    }

    private void OnColorSelected(object? sender, SelectionChangedEventArgs e)
    {
        if (!isFilling && Palette.SelectedItem is ColorTile tile)
        {
            colors[selectedPart] = tile.Color;
            UpdateDesignUi();
            ShowModels();
        }
    }

    private void OnNameChanged(object? sender, TextChangedEventArgs e) => UpdateStatsUi();

    private async void OnValidateClick(object? sender, RoutedEventArgs e)
    {
        if (isMade || CoachTeam is not { } team)
        {
            return;
        }

        MyPlayerItem shoe = CreateShoe();
        shoe.Id = RandomExtension.GenerateShortId();
        // Once true, it stops a second click during the animation and makes CanLeave refuse. After
        // a failure it is still false, and the user can go on with the design.
        isMade = MyPlayerEngine.GetInstance().CreateNewShoe(team, shoe);
        if (!isMade)
        {
            ToastWithTranslation("my_player_shoe_creator_token_error");
            return;
        }

        Lines.IsVisible = Labels.IsVisible = false;
        await Shoe.Assemble();
        FxManager.Instance.PlaySound(FxManager.AvailableSounds.SUCCESS, true);
        Toast(GameAssets.Get<PersonaFlavorData>().ListFpShoesSelectionMessages.Sample()!);
        Finish(true);
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
