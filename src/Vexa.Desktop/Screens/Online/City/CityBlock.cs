/*
 * Draws a city club's street on one PlanPanel: houses with plates above them, players on the road
 * and a crane at the building site. Show is the way in; it makes a House or Person when a place in
 * the list first comes up and afterwards only refreshes it. Both add their own views to the shared
 * plan and report presses through HouseOpened and PlayerOpened, while a countdown that ends raises
 * BuildingDone. IsScenery and IsDeserted have to be set before the first Show, because they are
 * read while houses and people are made. BringFloor relies on the places and the crane that the
 * last Show left behind.
 */
using Avalonia;
using Avalonia.Animation;
using Avalonia.Animation.Easings;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Markup.Xaml.MarkupExtensions;
using Avalonia.Media;
using Avalonia.Styling;
using Material.Icons;

namespace Vexa.Desktop.Screens.Online;

/// <summary>The street of a city club: a house has a floor for each level, and its five wait on the road.</summary>
public sealed class CityBlock : Panel
{
    /// <summary>Higher houses would stand behind the club's name.</summary>
    private const double MostHeight = 590;

    private const double HouseWidth = 230;
    private const double HouseStep = 270;
    /// <summary>
    /// Middle of the first house; the others follow at HouseStep, so the third stands at 151 + 2 *
    /// 270 = 691.
    /// </summary>
    private const double FirstHouse = 151;
    /// <summary>
    /// Wider than HouseStep, but the plate is centred in it and takes only the width of its words.
    /// </summary>
    private const double PlateRoom = 300;
    private const double PlateHeight = 32;
    /// <summary>
    /// The least scale of the crane; a high house makes it grow, see PlaceCrane.
    /// </summary>
    private const double CraneScale = 1.4;
    private const double CraneHeight = 300;
    private const double CraneAbove = 130;
    private const double CraneBeside = 40;
    private const double PlayerStep = 160;
    private const double PlayerScale = 1.1;
    private const double PlayerFeet = 850;
    private const double WordSpacing = 8;

    private const double HeightOfFall = 190;

    private static readonly TimeSpan Fall = TimeSpan.FromSeconds(0.9);

    /// <summary>So many floors have to stand for each season.</summary>
    private static readonly int[] Seasons = [7, 16, 26];

    private readonly PlanPanel plan = new() { Plan = new Size(1232, 900) };
    private readonly PictureView back = new();
    private readonly PictureView crane = new();
    /// <summary>
    /// The index is the place in the list of facilities, and is what Show uses to find a house
    /// again.
    /// </summary>
    private readonly List<House> houses = [];
    private readonly List<Person> people = [];

    public CityBlock()
    {
        Children.Add(plan);
        // Children are drawn in the order in which they are added: the street first, then the
        // crane, and later houses and people in front of both. The street reaches beyond the plan
        // on either side.
        plan.Add(back, new Rect(-BlockPicture.Beside, 0, plan.Plan.Width + 2 * BlockPicture.Beside, plan.Plan.Height));
        plan.Children.Add(crane);
    }

    /// <summary>The time has come for a house to be opened.</summary>
    public event Action? BuildingDone;

    public event Action<MpCityFacility>? HouseOpened;

    public event Action<MpCityPlayer>? PlayerOpened;

    /// <summary>Stands behind another page, and leads nowhere.</summary>
    public bool IsScenery { get; set; }

    /// <summary>Nobody is out, not even to build: what lies over the street would cut off heads.</summary>
    public bool IsDeserted { get; set; }

    /// <summary>How late in the year it is in the street.</summary>
    public static int GetSeason(MpCityTeam club) => Seasons.Count(floors => club.StadiumLevel + club.FoodLevel + club.TrainingFacilitiesLevel >= floors);

    /// <summary>What is written on the sky.</summary>
    public static IBrush GetInk(MpCityTeam club) => new SolidColorBrush(GetSeason(club) < 2 ? Tones.Print : Colors.White);

    /// <summary>
    /// May be called again whenever the club has changed; buttons and plates that exist already are
    /// kept.
    /// </summary>
    public void Show(MpCityTeam club)
    {
        Color color = TeamUiUtils.ParseColor(club.MainColor);
        // Carries the club's colours. Houses, people and the falling floor copy it and change what
        // differs, such as the name of the drawing.
        ScenePicture parts = ScenePicture.Of("block.crane", CoachedTeam.Find()) with { Second = color, Clothes = color };
        back.Source = new BlockPicture(GetSeason(club));
        List<MpCityFacility> facilities = GameAssets.Get<MpCityFacilities>().ListFacilities;
        // Max needs at least one facility in the list, and throws if there is none.
        double tallest = facilities.Max(house => BlockHousePicture.GetHeight(club.GetFacilityLevel(house.Type))) + BlockHousePicture.RoofHeight;
        // One scale for all houses, so that their floors stay comparable. A tallest house of 700
        // gives 590 / 700, about 0.84; at 590 or less it stays 1.
        double scale = Math.Min(1, MostHeight / tallest);
        bool isBuilding = club.IsCurrentlyBuilding && !IsDeserted;
        // An empty source hides the crane, and also tells BringFloor that there is nothing to
        // raise.
        crane.Source = isBuilding ? parts : null;
        foreach ((int place, MpCityFacility facility) in facilities.Index())
        {
            // Places come in rising order from 0, so the count equals the place just when this
            // house has not been made yet.
            if (houses.Count == place)
            {
                houses.Add(new House(this, facility));
            }

            double middle = FirstHouse + place * HouseStep;
            houses[place].Show(club, parts, middle, scale);
            if (isBuilding && club.CurrentBuilding == facility.Type)
            {
                // The mast stands 40 to the right of the scaled house, and its height follows the
                // floors that stand already, not the one being built.
                PlaceCrane(middle + HouseWidth * scale / 2 + CraneBeside, BlockHousePicture.GetHeight(club.GetFacilityLevel(facility.Type)) * scale, parts);
            }
        }

        foreach ((int place, MpCityPlayer player) in IsDeserted ? [] : club.ListPlayers.Index())
        {
            if (people.Count == place)
            {
                people.Add(new Person(this, place));
            }

            people[place].Show(player, parts);
        }
    }

    /// <summary>The crane puts the new floor on a house. Afterwards it has to be shown anew.</summary>
    public async Task BringFloor(MpCityFacility facility)
    {
        // Does nothing without full motion, for a facility that has no house, or when the last
        // Show drew no crane. The caller can await it in each case and then show the new level.
        if (!Motion.Instance.IsFull || houses.Find(house => house.Facility == facility) is not { } raised || crane.Source is not ScenePicture parts)
        {
            return;
        }

        PictureView floor = new() { Source = parts with { Name = $"block.{facility.Icon}.floor" } };
        // Added last, so the floor falls in front of the house. It already has its final place,
        // and only the translation below moves it.
        plan.Add(floor, raised.NextFloor);
        Animation fall = new()
        {
            Duration = Fall,
            Easing = new BounceEaseOut(),
            Children =
            {
                new KeyFrame { Cue = new Cue(0), Setters = { new Setter(TranslateTransform.YProperty, -HeightOfFall) } },
                new KeyFrame { Cue = new Cue(1), Setters = { new Setter(TranslateTransform.YProperty, 0.0) } },
            },
        };
        await fall.RunAsync(floor);
        // The floor was only for the fall; it stays in sight once Show draws the house with the
        // higher level.
        plan.Children.Remove(floor);
    }

    /// <summary>It is higher than the house.</summary>
    private void PlaceCrane(double mast, double height, ScenePicture drawing)
    {
        // For a house 400 high the scale is (400 + 130) / 300, about 1.77. For one of 200 it would
        // be 1.1, so 1.4 is used.
        double scale = Math.Max(CraneScale, (height + CraneAbove) / CraneHeight);
        // Moves the drawing so that its point (290, 330) lies at the mast and on the ground,
        // whatever the scale.
        PlanPanel.SetPlace(crane, new Rect(new Point(mast - 290 * scale, BlockPicture.Ground - 330 * scale), drawing.Frame * scale));
    }

    /// <summary>
    /// Gives the button no place of its own; House and Person set that on the plan.
    /// </summary>
    private void AddButton(Button button, Action open)
    {
        button.Classes.Add("drawn");
        button.Click += (_, _) => open();
        plan.Children.Add(button);
    }

    /// <summary>A house with what is written over it. Its button stays when it is shown anew: somebody may be about to press it.</summary>
    private sealed class House
    {
        private readonly PictureView view = new();
        private readonly Button door = new();
        private readonly Border plate;
        /// <summary>
        /// Read once when the house is made, so a later change of the block does not reach it.
        /// </summary>
        private readonly bool isDeserted;
        private readonly Icon hammer = new() { Kind = MaterialIconKind.Hammer, Size = 16, VerticalAlignment = VerticalAlignment.Center };
        private readonly TextBlock name = CreateText(FontWeight.Bold, "t1");
        private readonly TextBlock state = CreateText(FontWeight.SemiBold, "good");
        private readonly CountdownText time = new() { FontSize = 13, FontWeight = FontWeight.SemiBold, VerticalAlignment = VerticalAlignment.Center, [!TextBlock.ForegroundProperty] = new DynamicResourceExtension("t3") };

        public House(CityBlock block, MpCityFacility house)
        {
            Facility = house;
            isDeserted = block.IsDeserted;
            plate = CreatePlate(new StackPanel { Orientation = Orientation.Horizontal, Spacing = WordSpacing, Children = { hammer, name, state, time } });
            block.plan.Children.Add(view);
            // As scenery only the picture goes onto the plan. Show still fills door and plate, but
            // they are not seen and cannot be pressed.
            if (block.IsScenery)
            {
                return;
            }

            door.Name = house.Id + "House";
            block.AddButton(door, () => block.HouseOpened?.Invoke(house));
            // The plate is no part of the button, so it needs its own handler to open the same
            // house.
            plate.Tapped += (_, _) => block.HouseOpened?.Invoke(house);
            block.plan.Children.Add(plate);
            time.Ended += () => block.BuildingDone?.Invoke();
        }

        public MpCityFacility Facility { get; }

        /// <summary>Where another floor belongs.</summary>
        public Rect NextFloor
        {
            get
            {
                // The scale is not kept but won back from the width of the picture, which counts
                // on a frame of HouseWidth plus Beside on both sides. The lower edge of the new
                // floor comes to lie RoofHeight below the top of the picture, where the roof sat.
                Rect place = PlanPanel.GetPlace(view);
                double scale = place.Width / (HouseWidth + 2 * BlockHousePicture.Beside);
                return new Rect(place.X + BlockHousePicture.Beside * scale, place.Y + (BlockHousePicture.RoofHeight - BlockHousePicture.FloorHeight) * scale, HouseWidth * scale, BlockHousePicture.FloorHeight * scale);
            }
        }

        public void Show(MpCityTeam club, ScenePicture parts, double middle, double scale)
        {
            int level = club.GetFacilityLevel(Facility.Type);
            bool isBuilding = !isDeserted && club.IsCurrentlyBuilding && club.CurrentBuilding == Facility.Type;
            // The time is up, but the club still counts as building: the plate then asks for the
            // house to be opened instead of counting down.
            bool isDone = isBuilding && club.IsBuildingDone(TimeUtils.GetCurrentTimestamp());
            BlockHousePicture picture = new(parts, Facility.Icon, level, isBuilding);
            Size size = picture.Frame * scale;
            // Centred on middle and standing on the ground, so a higher house grows upwards only.
            Rect place = new(new Point(middle - size.Width / 2, BlockPicture.Ground - size.Height), size);
            view.Source = picture;
            PlanPanel.SetPlace(view, place);
            PlanPanel.SetPlace(door, place);
            PlanPanel.SetPlace(plate, new Rect(middle - PlateRoom / 2, place.Top - PlateHeight - 6, PlateRoom, PlateHeight));
            string title = TranslationService.Instance.GetString(Facility.Name);
            // While building, the plate names the level to come: a house at level 3 shows 4.
            name.Text = $"{title} {Figures.Whole(isBuilding ? level + 1 : level)}";
            (hammer.IsVisible, time.IsVisible, state.IsVisible) = (isBuilding, isBuilding && !isDone, !isBuilding || isDone);
            // Seen when the house is idle, with its revenue, or when building is done. In between
            // the countdown takes its place.
            state.Text = isDone
                ? TranslationService.Instance.GetString("mp_city_facilities_upgrade_finish")
                : TranslationService.Instance.GetString(Facility.RevenueDescription, Figures.Grouped(club.GetFacilityRevenues(Facility.Type, -1)));
            if (time.IsVisible)
            {
                time.Show("{0}", club.CurrentBuildingEndTs);
            }

            // Has to come last, since it reads the texts set above. Screen readers hear the same
            // state that the plate shows.
            AutomationProperties.SetName(door, $"{name.Text}, {(time.IsVisible ? time.Text : state.Text)}");
        }
    }

    /// <summary>One of the five, with his name at his feet.</summary>
    private sealed class Person
    {
        private readonly PictureView view = new();
        private readonly Button self = new();
        private readonly TextBlock name = CreateText(FontWeight.Bold, "t1");
        private readonly TextBlock rating = CreateText(FontWeight.SemiBold, "t2");
        private readonly int place;
        /// <summary>
        /// Empty until the first Show, which CityBlock calls right after making the person.
        /// </summary>
        private MpCityPlayer player = null!;

        /// <summary>
        /// Drawings are numbered from 1, places from 0.
        /// </summary>
        private string Scene => "block.player." + (place + 1);

        public Person(CityBlock block, int number)
        {
            place = number;
            block.plan.Children.Add(view);
            // The first stands at 100, the fifth at 100 + 4 * 160 = 740.
            double x = 100 + PlayerStep * place;
            // A little of the road is seen below his feet.
            Size size = new ScenePicture(Scene, default, default).Frame * PlayerScale;
            Rect room = new(new Point(x - size.Width / 2, PlayerFeet + 4 * PlayerScale - size.Height), size);
            PlanPanel.SetPlace(view, room);
            if (block.IsScenery)
            {
                return;
            }

            // A long name gives way to the rating.
            name.TextTrimming = TextTrimming.CharacterEllipsis;
            // The rating is docked and comes first among the children, so the name, as the last
            // child, fills what is left and is cut there.
            DockPanel.SetDock(rating, Dock.Right);
            Border plate = CreatePlate(new DockPanel { HorizontalSpacing = WordSpacing, Children = { rating, name } });
            plate.Padding = new Thickness(WordSpacing, 4);
            self.Name = "Player" + place;
            PlanPanel.SetPlace(self, room);
            // Just as wide as the distance between two players, so that neighbouring plates do not
            // overlap.
            PlanPanel.SetPlace(plate, new Rect(x - PlayerStep / 2, PlayerFeet + 11, PlayerStep, PlateHeight));
            // Reads the field when pressed, not when made, so the button opens whoever was shown
            // last at this place.
            block.AddButton(self, () => block.PlayerOpened?.Invoke(player));
            plate.Tapped += (_, _) => block.PlayerOpened?.Invoke(player);
            block.plan.Children.Add(plate);
        }

        public void Show(MpCityPlayer shown, ScenePicture parts)
        {
            player = shown;
            view.Source = parts with { Name = Scene };
            // As box scores call him.
            (name.Text, rating.Text) = (player.Name, Figures.Whole(player.GetRating()));
            AutomationProperties.SetName(self, $"{player.GetCompleteName()}, {rating.Text}");
        }
    }

    /// <summary>
    /// The color is the key of a resource, bound dynamically, so the text follows when that
    /// resource changes.
    /// </summary>
    private static TextBlock CreateText(FontWeight weight, string color) =>
        new() { FontSize = 13, FontWeight = weight, VerticalAlignment = VerticalAlignment.Center, [!TextBlock.ForegroundProperty] = new DynamicResourceExtension(color) };

    /// <summary>
    /// The alignments keep the plate as small as its words and at the lower edge of the room it is
    /// given.
    /// </summary>
    private static Border CreatePlate(Panel words) => new()
    {
        Padding = new Thickness(12, 4),
        CornerRadius = new CornerRadius(14),
        HorizontalAlignment = HorizontalAlignment.Center,
        VerticalAlignment = VerticalAlignment.Bottom,
        Child = words,
        [!Border.BackgroundProperty] = new DynamicResourceExtension("s1-arena"),
    };
}
