/*
 * Builds the pictures for a product and lays them out in the room they are given. Create returns
 * either the product's own image or up to three controls, one per bundle line; Arrange then sizes
 * and places that list through PlanPanel. The two share HeightsByCount, whose length caps the list
 * and whose entries shrink the things as their number grows.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Kind = Vexa.Game.Services.IapCatalogBundleItem.BundleItemType;

namespace Vexa.Desktop.Screens.Shop;

/// <summary>What a product looks like: legends hang in frames, other players leave their jerseys, everything else is a thing of its own.</summary>
internal static class ShopThings
{
    /// <summary>Drawn things stand a little above the lower edge of their pictures.</summary>
    private const double FootOfThing = 0.96;

    /// <summary>
    /// A share of the height, not a length: a frame 200 high is 156 wide.
    /// </summary>
    private const double WidthOfFrame = 0.78;
    private const double TallestFrame = 236;
    private const double SizeOfThing = 0.94;
    /// <summary>
    /// Replaces SizeOfThing as soon as one of the things is not a scene, so that scenes stay small
    /// next to it.
    /// </summary>
    private const double SizeBesidePlayer = 0.52;

    /// <summary>Pictures have some air at their sides.</summary>
    private const double WidthOfThing = 1.1;

    private const double Gap = 8;

    /// <summary>
    /// Indexed by the number of things less one. A fourth entry would also let Create show a fourth
    /// thing.
    /// </summary>
    private static readonly double[] HeightsByCount = [1, 0.84, 0.7];

    public static IReadOnlyList<Control> Create(IapCatalogItem product, BasketballTeam team, IReadOnlyList<BasketballPlayer> queue)
    {
        // An image of its own stands for the whole product, and the bundle lines are not looked
        // at.
        if (product.Image.Length > 0)
        {
            return [CreateThing(product.Image)];
        }

        int legends = 0;
        return [.. product.ListBundleItems.Take(HeightsByCount.Length).Select(Show)];

        // A daily legend gets no player and leaves the queue untouched; otherwise each legend line
        // takes the next one, or null past the end.
        Control Show(IapCatalogBundleItem line) => line.Type switch
        {
            Kind.LEGEND => new LegendFrame(product.IsDaily ? null : queue.ElementAtOrDefault(legends++), team),
            Kind.SPECIFIC_LEGEND => new LegendFrame(Legends.Introduce(BasketballDataContainer.Instance.GetSeason()!, line.LegendId), team),
            Kind.ALL_STAR_PLAYER => CreateJersey(team, null),
            Kind.EVENT_PLAYER => CreateJersey(team, EventPlayers.FindGuest()?.JerseyNumber),
            Kind.MY_PLAYER_CAR => CreateThing(MyPlayerEngine.GetInstance().MyPlayerMetadata.GetCarById(line.MyPlayerCarId)!.Sprite),
            Kind.MY_PLAYER_ITEM => new ShoeView { Shoe = MyPlayerEngine.GetInstance().WishedItem, VerticalAlignment = VerticalAlignment.Bottom },
            _ => CreateThing("item.weights"),
        };
    }

    /// <summary>Puts the things beside each other on a shelf. Where room is scarce, each hides a little of the one before it.</summary>
    public static void Arrange(IReadOnlyList<Control> things, Size room)
    {
        // The list must hold one to three things, or the index leaves the table.
        double height = Math.Min(TallestFrame, room.Height - 10) * HeightsByCount[things.Count - 1];
        double side = things.All(thing => thing is SceneView) ? Math.Min(height * SizeOfThing, room.Width / things.Count * WidthOfThing) : height * SizeBesidePlayer;
        List<Size> sizes = [.. things.Select(thing => thing is SceneView ? new Size(side, side) : new Size(height * WidthOfFrame, height))];
        double width = sizes.Sum(size => size.Width);
        // Turns negative when the things are too wide. Two things 155 wide in a room of 300 get
        // -18, which leaves 4 free at either side. A single thing skips the division by zero,
        // which could make its left edge NaN.
        double gap = things.Count == 1 ? 0 : Math.Min(Gap, (room.Width - Gap - width) / (things.Count - 1));
        double left = (room.Width - width - gap * (things.Count - 1)) / 2;
        for (int i = 0; i < things.Count; i++)
        {
            // A scene 150 high is placed 6 below the lower edge, which brings the drawn foot down
            // to it.
            double foot = things[i] is SceneView ? FootOfThing : 1;
            PlanPanel.SetPlace(things[i], new Rect(new Point(left, room.Height - sizes[i].Height * foot), sizes[i]));
            left += sizes[i].Width + gap;
        }
    }

    private static SceneView CreateThing(string scene) => new() { Scene = scene, VerticalAlignment = VerticalAlignment.Bottom };

    private static JerseyView CreateJersey(BasketballTeam team, int? number) =>
        new() { Jersey = TeamUiUtils.GetJersey(team) with { Word = team.City, Number = number } };
}
