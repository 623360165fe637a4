using Avalonia.Media;

namespace Vexa.Desktop.Screens.Online;

/// <summary>Event players who travel by balloon. A gondola may hang below another one.</summary>
public sealed partial class PlayersGondola : GameControl
{
    public PlayersGondola() => InitializeComponent();

    /// <param name="collection">Whose colours it wears.</param>
    /// <param name="isBelowAnother">Then ropes lead up to that.</param>
    /// <param name="players">Who sits at its windows.</param>
    public void Show(MpEventPlayers collection, bool isBelowAnother, IEnumerable<MpLiveShopCell> players)
    {
        (Color paint, Color stripe) = TravelArt.GetColors(collection);
        ScenePicture gondola = new("aboard.gondola", paint, stripe);
        Ground.Source = new StretchedPicture(gondola);
        Ropes.Source = isBelowAnother ? new StretchedPicture(gondola with { Name = "aboard.ropes" }) : null;
        Windows.Children.Clear();
        Windows.Children.AddRange(players);
    }
}
