/*
 * Draws the starters of two teams on a court, with emblems, a ball and the press share of each
 * side. Show empties the panel, has Add create the controls of each team, and puts everything back
 * in drawing order. Add notes side, place and part of each control in people, and ArrangeOverride
 * reads that list to position them from the size of the panel. Halves paints the two-coloured
 * ground behind them. Side 0 is the visitor at the left and side 1 the home team at the right.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;
using Avalonia.Media.Immutable;

namespace Vexa.Desktop.Screens.Match;

/// <summary>Both fives at the tip-off, the visitors at the left. The ball hangs on the side on which the press sees the game.</summary>
public sealed class TipOff : FillingPanel
{
    /// <summary>The height in which everything was drawn.</summary>
    private const double DrawnHeight = 530;

    /// <summary>
    /// Kept free below the ground and not scaled, so the names have the same height in a panel of
    /// any size.
    /// </summary>
    private const double NamesHeight = 58;

    /// <summary>What is seen of the court above the names.</summary>
    private const double FloorHeight = 76;

    private const int Starters = 5;
    private const double ArmWidth = 92;
    private static readonly Size CourtSize = new(1900, 150);
    private static readonly Color Night = Color.FromRgb(0x0A, 0x0C, 0x12);
    private static readonly Color Leather = Color.FromRgb(0xE0, 0x7A, 0x3C);
    /// <summary>
    /// Picked by place + side, so two players of the same place never look alike: at place 4 the
    /// visitor gets "smile", and the home player wraps round to "firm".
    /// </summary>
    private static readonly string[] Mouths = ["firm", "calm", "smirk", "firm", "smile"];

    private readonly Halves halves = new();
    /// <summary>
    /// The picture is higher than the strip that may be seen, so the clip cuts it at FloorHeight
    /// and keeps it out of the names.
    /// </summary>
    private readonly SceneView floor = new() { Scene = "tip.floor", Clip = new RectangleGeometry(new Rect(0, 0, 10_000, FloorHeight)) };
    private readonly PictureView ball = new() { Source = new ScenePicture("ball.big", Leather, Leather) { Ball = Leather } };
    private readonly TextBlock visitorShare = MakeShare();
    private readonly TextBlock homeShare = MakeShare();
    private readonly List<(Control Control, int Side, int Place, Part What)> people = [];
    private readonly PictureView[] emblems = [new() { Opacity = 0.14 }, new() { Opacity = 0.14 }];
    private bool isVisitorAhead;

    private enum Part
    {
        Head,
        Arm,
        Name,
    }

    /// <param name="visitorColor">In which the visitors meet this team.</param>
    /// <param name="visitorPercent">Of the press that sees the visitors win.</param>
    /// <param name="isVisitorFavorite">In a close game the shares alone don't tell.</param>
    /// <param name="describe">What is said of a player under his name.</param>
    public void Show(BasketballTeam visitor, Color visitorColor, BasketballTeam home, Color homeColor, int visitorPercent, bool isVisitorFavorite, string unit, Func<BasketballPlayer, string> describe)
    {
        // The ground, emblems, floor, ball and shares are reused, and a control can have only one
        // parent, so they must leave the panel before they are added again.
        Children.Clear();
        people.Clear();
        isVisitorAhead = isVisitorFavorite;
        halves.Paint(visitorColor, homeColor);
        (emblems[0].Source, emblems[1].Source) = (TeamUiUtils.GetTeamLogo(visitor), TeamUiUtils.GetTeamLogo(home));
        (visitorShare.Text, homeShare.Text) = ($"{Figures.Whole(visitorPercent)}{unit}", $"{Figures.Whole(100 - visitorPercent)}{unit}");
        (visitorShare.Opacity, homeShare.Opacity) = isVisitorAhead ? (1.0, 0.75) : (0.75, 1.0);
        Add(0, visitor, visitorColor, describe);
        Add(1, home, homeColor, describe);
        // Later children are drawn over earlier ones. Arms sort before heads and names because
        // false comes before true, so each arm rises from behind the heads.
        Children.AddRange([halves, .. emblems, floor]);
        // Who stands nearer to the middle jumps, and stands before the others.
        Children.AddRange(people.OrderBy(person => person.What != Part.Arm).ThenBy(person => person.Place).Select(person => person.Control));
        Children.AddRange([ball, visitorShare, homeShare]);
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        // A panel 588 high leaves 530 for the ground, which gives a scale of 1.
        double width = finalSize.Width, middle = width / 2, ground = finalSize.Height - NamesHeight, scale = ground / DrawnHeight;
        halves.Arrange(new Rect(0, 0, width, ground));
        // The floor is never narrower than it was drawn, and overhangs a narrow panel equally on
        // both sides. A wider panel enlarges it in proportion: at 2280 its height is 2280 * 150 /
        // 1900 = 180.
        double court = Math.Max(width, CourtSize.Width);
        floor.Arrange(new Rect(middle - court / 2, ground - FloorHeight, court, court * CourtSize.Height / CourtSize.Width));
        double emblem = 380 * scale;
        emblems[0].Arrange(new Rect(60, 96 * scale, emblem, emblem));
        emblems[1].Arrange(new Rect(width - 60 - emblem, 96 * scale, emblem, emblem));
        foreach ((Control control, int side, int place, Part what) in people)
        {
            int away = side == 0 ? -1 : 1;
            // The last starter, at place 4, gets 0 and stands nearest to the middle; place 0 gets
            // 4 and stands farthest out.
            int fromMiddle = Starters - 1 - place;
            if (what == Part.Head)
            {
                // Heads grow towards the middle, from 156 at place 0 to 208 at place 4 when scale
                // is 1. The added 0.12 makes them shrink less than the rest: at a scale of 0.5 the
                // factor is 0.62 / 1.12, about 0.55.
                double size = (156 + place * 13) * (scale + 0.12) / 1.12;
                // At a width of 1076 the step is 900 / 9 = 100, so place 4 is 86 from the middle
                // and place 0 is 486.
                double x = middle + away * (86 + fromMiddle * (width - 176) / 9);
                control.Arrange(new Rect(x - size / 2, ground - size * 0.98, size, size));
            }
            else if (what == Part.Arm)
            {
                double arm = ArmWidth * scale;
                control.Arrange(new Rect(middle + away * 27 * scale - arm / 2, ground - (side == 0 ? 314 : 306) * scale, arm, arm * 300 / 90));
            }
            else
            {
                // The step between names equals the width of one, so neighbours on the same side
                // touch but don't overlap.
                double room = (width - 160) / 9;
                control.Arrange(new Rect(middle + away * (70 + fromMiddle * room) - room / 2, ground, room, NamesHeight));
            }
        }

        double ballSize = ArmWidth * scale;
        // The ball moves 14 drawn units from the middle towards the favourite.
        ball.Arrange(new Rect(middle - ballSize / 2 + (isVisitorAhead ? -14 : 14) * scale, 106 * scale, ballSize, ballSize));
        Put(visitorShare, isVisitorAhead, right: middle - (isVisitorAhead ? 88 : 66) * scale);
        Put(homeShare, !isVisitorAhead, left: middle + (isVisitorAhead ? 66 : 88) * scale);
        return finalSize;

        // Exactly one of left and right must be given. With right the text has to end there, so
        // its width is needed first; Measure comes after FontSize because the desired size depends
        // on it.
        void Put(TextBlock share, bool isAhead, double? left = null, double? right = null)
        {
            share.FontSize = (isAhead ? 84 : 60) * scale;
            share.Measure(Size.Infinity);
            share.Arrange(new Rect(new Point(left ?? right!.Value - share.DesiredSize.Width, 152 * scale - share.DesiredSize.Height / 2), share.DesiredSize));
        }
    }

    private static TextBlock MakeShare() => new() { FontWeight = Weights.Heavy, Foreground = Brushes.White, LetterSpacing = -3 };

    private void Add(int side, BasketballTeam team, Color color, Func<BasketballPlayer, string> describe)
    {
        double turn = side == 0 ? 1 : -1;
        foreach ((int place, BasketballPlayer player) in team.GetStarters().Index())
        {
            // Only the fifth starter jumps; a team that lists fewer has no jumper.
            bool isJumping = place == Starters - 1;
            Picture portrait = TeamUiUtils.GetPortrait(player, team, hasGround: false);
            // Only a drawn portrait can be posed. Another kind of picture is shown as it is, and
            // its player gets no arm even when he is the jumper.
            if (portrait is PortraitPicture drawn)
            {
                // The with expressions change copies, so the portrait that was handed out keeps
                // its own pose. Turn has opposite signs on the two sides.
                portrait = drawn with { Face = drawn.Face with { Turn = turn, Tilt = 0, Nod = isJumping ? -1 : -0.1, Mouth = Mouths[(place + side) % Mouths.Length] } };
                if (isJumping)
                {
                    Color skin = PortraitArt.Instance.Skins[drawn.Face.Skin];
                    people.Add((new PictureView { Source = new ScenePicture("tip.arm", color, Tones.Paper) { Skin = skin } }, side, place, Part.Arm));
                }
            }

            people.Add((new PictureView { Source = portrait }, side, place, Part.Head));
            people.Add((new StackPanel
            {
                VerticalAlignment = VerticalAlignment.Center,
                Children =
                {
                    new Widgets.NameText { Text = player.Name, FontWeight = FontWeight.Bold, TextAlignment = TextAlignment.Center },
                    new TextBlock { Text = describe(player), Classes = { "caption", "second" }, TextAlignment = TextAlignment.Center, TextTrimming = TextTrimming.CharacterEllipsis },
                },
            }, side, place, Part.Name));
        }
    }

    /// <summary>The ground in both clubs' colours, which meet in a leaning line.</summary>
    private sealed class Halves : Control
    {
        private const double Lean = 0.134;
        private const double Line = 8;
        /// <summary>
        /// Empty until Paint has run. Render indexes both arrays, so Show paints before it adds
        /// this control to the panel.
        /// </summary>
        private IBrush[] grounds = [];
        private IBrush[] marks = [];

        public void Paint(Color visitor, Color home)
        {
            grounds = [.. new[] { visitor, home }.Select(color => new ImmutableSolidColorBrush(Tones.Mix(Tones.Wall(color), Night, 0.4)))];
            marks = [.. new[] { visitor, home }.Select(color => new ImmutableSolidColorBrush(AccentColors.Of(color, true).Mark))];
            // The brushes are plain fields, so Avalonia doesn't notice that they changed and must
            // be told to draw again.
            InvalidateVisual();
        }

        public override void Render(DrawingContext context)
        {
            (double width, double height) = Bounds.Size;
            // Borders move right by lean at the top and left by it at the bottom: at a height of
            // 500 that is 67 each way.
            double middle = width / 2, lean = height * Lean;
            Fill(grounds[0], 0, middle);
            Fill(marks[0], middle - Line, middle);
            Fill(marks[1], middle, middle + Line);
            // Twice the width lies far enough beyond the edge that Math.Min brings both right
            // corners back to it, as long as lean isn't greater than the width.
            Fill(grounds[1], middle + Line, 2 * width);

            void Fill(IBrush brush, double from, double to) => context.DrawGeometry(brush, null, new PolylineGeometry(
                [new Point(from == 0 ? 0 : from + lean, 0), new Point(Math.Min(width, to + lean), 0), new Point(Math.Min(width, to - lean), height), new Point(from == 0 ? 0 : from - lean, height)], isFilled: true));
        }
    }
}
