/*
 * Sets up the booth once from the coached team's colours and adds empty picture places to the
 * strip; Write and Seat then fill in the sign, the face and the moods.
 */
using Avalonia.Media;

namespace Vexa.Desktop.Widgets;

/// <summary>A photo booth in the club's colours: somebody sits in it, and his four pictures hang beside.</summary>
public sealed partial class PhotoBooth : GameControl
{
    private const int PicturesOnStrip = 4;

    public PhotoBooth()
    {
        InitializeComponent();
        Color ground = ScenePicture.Of("room.booth", CoachedTeam.Find()).Second;
        // Takes whichever of white and the print tone contrasts more with the ground; a tie goes
        // to the print tone.
        Sign.Foreground = new SolidColorBrush(AccentColors.Contrast(Colors.White, ground) > AccentColors.Contrast(Tones.Print, ground) ? Colors.White : Tones.Print);
        for (int i = 0; i < PicturesOnStrip; i++)
        {
            Strip.Children.Add(new PictureView { Width = 86, Height = 96, Covers = true });
        }
    }

    public void Write(string text) => Sign.Text = text;

    public void Seat(Picture face, IEnumerable<Picture> moods)
    {
        Face.Source = face;
        // Pairs by position and ends with the shorter side, so a fifth mood is not shown.
        foreach ((Avalonia.Controls.Control place, Picture mood) in Strip.Children.Zip(moods))
        {
            ((PictureView)place).Source = mood;
        }
    }
}
