using Avalonia.Controls;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Art;

/// <summary>
/// Lets the player put together somebody's face, one feature after the other, or draw a new one by lot. A screen may show the portrait at a
/// place of its own.
/// </summary>
public sealed partial class FaceEditor : GameControl
{
    private Face face;
    private Outfit outfit = new(Clothes.Jersey, Look.HouseColor, Tones.Paper);
    private IReadOnlyList<FaceFeature> features = [];
    private bool isFilling;

    public FaceEditor()
    {
        InitializeComponent();
        face = DrawByLot(isFemale: false);
        ShowFeatures();
    }

    /// <summary>The face, or what it wears, has changed.</summary>
    public event Action? Changed;

    public bool HasPreview
    {
        get => PreviewPlace.IsVisible;
        set => PreviewPlace.IsVisible = value;
    }

    /// <summary>What a player's avatar text says when he gets this face.</summary>
    public string AvatarText => FaceText.Write(face);

    /// <summary>The portrait as it stands now, without its ground.</summary>
    public Picture Portrait => new PortraitPicture(face, outfit, null);

    /// <summary>The same face in other moods.</summary>
    public IEnumerable<Picture> ListMoods() => PortraitArt.Instance.Mouths.Keys.Select(mouth => new PortraitPicture(face with { Mouth = mouth }, outfit, outfit.Kit));

    /// <summary>Starts with the face that somebody has, in the colours of his team.</summary>
    public void Edit(Person person, SportsTeam? team)
    {
        if (team is not null)
        {
            JerseyPicture jersey = TeamUiUtils.GetJersey(team);
            outfit = new Outfit(Clothes.Jersey, jersey.Base, jersey.Accent);
        }

        face = Casting.GetFace(person);
        ShowFeatures();
    }

    public void Edit(SportsPlayer player, SportsTeam? team) => Edit(Avatar.Of(player) with { Mood = null, OwnPicture = null }, team);

    public void DrawAnother()
    {
        face = DrawByLot(face.IsFemale);
        ShowVariants();
    }

    private static Face DrawByLot(bool isFemale) =>
        Casting.GetFace(new Person(RandomExtension.GenerateShortId(), isFemale, RandomExtension.NextInt(18, 38), Role.Player));

    private PortraitPicture Paint(Face variant) => new(variant, outfit, outfit.Kit);

    private void OnFeatureSelected(object? sender, SelectionChangedEventArgs e) => ShowVariants();

    private void ShowFeatures()
    {
        features = FaceFeature.For(face);
        Features.ItemsSource = features.Select(feature => GetString(feature.LabelKey)).ToArray();
        Features.SelectedIndex = 0;
        ShowVariants();
    }

    private void ShowVariants()
    {
        ShowFace();
        if (Features.SelectedIndex < 0)
        {
            return;
        }

        FaceFeature feature = features[Features.SelectedIndex];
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
            ShowFace();
        }
    }

    private void OnRandomClick(object? sender, RoutedEventArgs e) => DrawAnother();

    private void ShowFace()
    {
        Preview.Source = Paint(face);
        Changed?.Invoke();
    }
}
