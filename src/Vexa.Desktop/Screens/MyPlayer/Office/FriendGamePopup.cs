/*
 * Plays out a game whose result is already settled when the popup is made. Play shows the hint and
 * a bar for the given time, then replaces them with the lines of the result and offers the close
 * button. Its task ends once the popup has been answered.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.MyPlayer;

/// <summary>A game between friends: for a moment one hears only the ball.</summary>
internal sealed class FriendGamePopup : QuestionPopup<bool>
{
    private readonly FriendGames.Result result;
    private readonly TextBlock words;
    private readonly RatioBar progress = new() { Height = 6, Ratio = 1, IsAnimated = true };
    private readonly Button closeButton;

    public FriendGamePopup(MyPlayerFriend friend, FriendGames.Result result, Picture? face = null)
        : base(false)
    {
        this.result = result;
        Title = friend.Name;
        words = new TextBlock { Text = result.Hint, Classes = { "body" }, FontSize = 17, LineHeight = 27, TextAlignment = TextAlignment.Center, TextWrapping = TextWrapping.Wrap };
        progress[!RatioBar.ForegroundProperty] = new Avalonia.Markup.Xaml.MarkupExtensions.DynamicResourceExtension("fill");
        progress[!RatioBar.BackgroundProperty] = new Avalonia.Markup.Xaml.MarkupExtensions.DynamicResourceExtension("s3");
        Content = new StackPanel
        {
            Spacing = 18,
            Margin = new Thickness(0, 8),
            Children = { new PictureView { Source = face ?? FriendCell.GetFace(friend), Width = 110, Height = 110, CornerRadius = new CornerRadius(10) }, words, progress },
        };
        closeButton = AddButton(GetString("close"), () => Answer(true), isMain: true);
        // Hidden until the result is there, so that this button can't end the game early.
        closeButton.IsVisible = false;
    }

    /// <summary>Until the player has read who won.</summary>
    public async Task Play(TimeSpan duration)
    {
        // Opens the popup without waiting for it, so that the delay runs while it is visible.
        // Awaiting the answer here would hold back the result until the popup was already closed.
        Task<bool> read = Ask();
        await Task.Delay(duration);
        progress.IsVisible = false;
        words.Inlines?.Clear();
        // Each line of the result gets a line of its own, reduced to its words.
        words.Text = string.Join('\n', result.Lines.Select(RichText.GetWords));
        closeButton.IsVisible = true;
        AnimationUtils.FadeIn(words).Watch();
        // Holds the caller until the answer, so whatever follows the game comes after the reading.
        await read;
    }
}
