/*
 * Posts a poll through the persona screen of a running headless app and checks what it leaves
 * behind: the price paid, the message in the feed and a cleared field. The voice has to be chosen
 * and settled before the poll fields are filled.
 */
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests.Workshops;

public sealed class PersonaCreatorTests
{
    [AvaloniaFact]
    public async Task The_coach_asks_his_fans()
    {
        using ScreenRun run = await ScreenRun.Begin();
        await BackendAccount.Instance.Login();
        BasketballTeam team = SampleSeason.Coached;
        // Adding the price minus the current points leaves exactly the price, so the zero checked
        // below means that it was taken once and in full.
        team.AddTrainingPoints(CoachPosts.UnlockFeaturePrice - team.TrainingPoints);
        AbstractScreen screen = run.Open<PersonaCreatorScreen>();
        TextBox Find(string name) => screen.GetVisualDescendants().OfType<TextBox>().Single(box => box.Name == name);
        screen.GetVisualDescendants().OfType<ListBox>().Single(list => list.Name == "Voices").SelectedIndex = (int)PostVoice.Poll;
        run.Settle();
        Find("MessageField").Text = "Zone or man-to-man on Saturday?";
        (Find("PollChoice1Field").Text, Find("PollChoice2Field").Text) = ("Zone", "Man-to-man");

        await run.Press("PostButton");
        // The post has to be confirmed by the dialog's default button.
        await run.Click(DialogLayer.Instance.GetVisualDescendants().OfType<Button>().Single(button => button.IsDefault));

        Assert.Equal(0, team.TrainingPoints);
        PersonaMessage poll = Assert.Single(Career.Feed.GetListMessages(), message => message.IsPoll);
        Assert.Equal(("Zone", "Man-to-man"), (poll.PollOption1, poll.PollOption2));
        Assert.Equal("", Find("MessageField").Text);
    }
}
