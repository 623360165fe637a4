using Avalonia.Controls;
using Avalonia.Interactivity;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>Lets the player put together somebody's face, one feature after the other, or draw a new one by lot.</summary>
public sealed partial class FaceEditor : CalvornComponent
{
    private const int SavedSide = 512;

    private Face face;
    private Outfit outfit = new(Clothes.Jersey, Look.HouseColor, Tones.Paper);
    private bool isFilling;

    public FaceEditor()
    {
        InitializeComponent();
        face = DrawByLot(isFemale: false);
        Features.ItemsSource = FaceFeature.All.Select(feature => GetString(feature.LabelKey)).ToArray();
        Features.SelectedIndex = 0;
    }

    /// <summary>Starts with the face that somebody has, in the colours of his team.</summary>
    public void Edit(Person person, SportsTeam? team)
    {
        if (team is not null)
        {
            JerseyPicture jersey = TeamUiUtils.GetJersey(team);
            outfit = new Outfit(Clothes.Jersey, jersey.Base, jersey.Accent);
        }

        face = Casting.GetFace(person);
        ShowVariants();
    }

    /// <summary>The finished portrait, for <see cref="CustomPictures.SaveAvatar"/>.</summary>
    public SKBitmap Draw() => PictureDrawing.Draw(Paint(face), new Avalonia.PixelSize(SavedSide, SavedSide));

    private static Face DrawByLot(bool isFemale) =>
        Casting.GetFace(new Person(RandomExtension.GenerateShortId(), isFemale, RandomExtension.NextInt(18, 38), Role.Player));

    private PortraitPicture Paint(Face variant) => new(variant, outfit, outfit.Kit);

    private void OnFeatureSelected(object? sender, SelectionChangedEventArgs e) => ShowVariants();

    private void ShowVariants()
    {
        Preview.Source = Paint(face);
        if (Features.SelectedIndex < 0)
        {
            return;
        }

        FaceFeature feature = FaceFeature.All[Features.SelectedIndex];
        string label = GetString(feature.LabelKey);
        ArtTile[] tiles = [.. feature.GetVariants(face).Select((variant, i) => new ArtTile(Paint(variant), $"{label} {i + 1}", variant))];
        isFilling = true;
        Variants.ItemsSource = tiles;
        Variants.SelectedItem = tiles.FirstOrDefault(tile => tile.Value.Equals(face));
        isFilling = false;
    }

    private void OnVariantSelected(object? sender, SelectionChangedEventArgs e)
    {
        if (!isFilling && Variants.SelectedItem is ArtTile { Value: Face chosen })
        {
            face = chosen;
            Preview.Source = Paint(face);
        }
    }

    private void OnRandomClick(object? sender, RoutedEventArgs e)
    {
        face = DrawByLot(face.IsFemale);
        ShowVariants();
    }
}
