using Avalonia.Media;

namespace Vexa.Desktop.Screens.Online;

/// <summary>A collection of event players, who travel in the same coach of the train.</summary>
public sealed partial class PlayersCarriage : GameControl
{
    public PlayersCarriage() => InitializeComponent();

    /// <param name="collection">Whose name stands on it.</param>
    /// <param name="owned">How many of them the coach has had.</param>
    /// <param name="players">Who sits at its windows.</param>
    public void Show(MpEventPlayers collection, int owned, IEnumerable<MpLiveShopCell> players)
    {
        (Color paint, Color stripe) = TravelArt.GetColors(collection);
        Ground.Source = new CarriagePicture(paint, stripe);
        NameLabel.Text = collection.Name;
        CountLabel.Text = GetString("mp_live_collection_count", owned, collection.ListPlayers.Count);
        Windows.Children.Clear();
        Windows.Children.AddRange(players);
    }
}
