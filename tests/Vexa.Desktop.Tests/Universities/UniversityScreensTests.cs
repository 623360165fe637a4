/*
 * Follows the coach's dealings with universities: a paid meeting, a yearly budget, letters that
 * lead to a screen, and the texts that describe plans. The screen tests set points directly on the
 * objects that the engine hands out, press the buttons, and then read the same objects to see what
 * was spent. The last test opens no screen and only checks strings.
 */
using System.Text.RegularExpressions;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests.Universities;

public sealed partial class UniversityScreensTests
{
    private static UniversityEngine Engine => UniversityEngine.GetInstance();

    [AvaloniaFact]
    public async Task A_friendship_grows_by_one_coffee_that_is_paid_once_and_there_is_only_one_best_friend()
    {
        using ScreenRun run = await ScreenRun.Begin();
        AbstractScreen screen = run.Open<UniversityScreen>();
        UniversityData university = Engine.GetUniversityById(4)!;
        PlayerProfile coach = DataContainer.Instance.GetPlayer()!;

        await run.Press("FriendshipMeetingButton");
        // The last button of the dialog is the one that agrees. The meeting then leaves a
        // friendship of 2 and 3 points, and the second specialty becomes readable.
        await run.Click(DialogLayer.Instance.Top!.GetVisualDescendants().OfType<Button>().Last());
        Assert.Equal((2, 3), (university.Friendship, coach.FriendshipPoints));
        Assert.Equal(GetSpecialty(university.SecondStrategy), screen.FindControl<TextBlock>("SecondSpecialty")!.Text.LcFirst());

        (university.Friendship, coach.FriendshipPoints) = (4, 50);
        await run.Press("FriendshipMeetingButton");
        // With friendship at 4 the button opens no dialog, and the 50 points stay untouched.
        Assert.Null(DialogLayer.Instance.Top);
        Assert.Equal((4, 50), (university.Friendship, coach.FriendshipPoints));
    }

    [AvaloniaFact]
    public async Task A_year_is_signed_once_with_what_was_chosen_and_not_with_more_than_there_is()
    {
        using ScreenRun run = await ScreenRun.Begin();
        AbstractScreen screen = run.Open<MyUniversityScreen>();
        MyUniversityData mine = Engine.GetMyUniversityData()!;
        (mine.CollegePoints, mine.FacilityPoints) = (2, 1);
        ToggleButton plan = screen.FindControl<Panel>("Facilities")!.GetVisualDescendants().OfType<ToggleButton>().First();
        await run.Click(plan);
        await run.Press("ValidateButton");
        // The chosen plan asks for more than the one facility point there is, so the year is not
        // signed.
        Assert.False(mine.HasDecidedTheBudget);

        // A second click on the toggle takes the plan off again. Signing with points left over
        // then asks first, and nothing is decided until the popup is answered.
        await run.Click(plan);
        await run.Press("ValidateButton");
        ConfirmPopup unspent = Assert.IsType<ConfirmPopup>(DialogLayer.Instance.Top);
        Assert.False(mine.HasDecidedTheBudget);
        await run.Click(unspent.GetVisualDescendants().OfType<Button>().Last());
        Assert.True(mine.HasDecidedTheBudget);
        Assert.Empty(mine.ListBuiltFacilities);
        Assert.Equal(2, mine.CollegePoints);
        Assert.IsType<MyUniversityScreen>(screen);
        // With the button gone the year cannot be signed a second time.
        Assert.False(screen.FindControl<Button>("ValidateButton")!.IsVisible);
    }

    [AvaloniaFact]
    public async Task A_letter_leads_to_the_university_that_wrote_it_and_a_reminder_to_the_coachs_office()
    {
        using ScreenRun run = await ScreenRun.Begin();
        UniversityData university = Engine.GetUniversityById(12)!;
        Career.Inbox.SendMyUniversityHiringMessage(SampleSeason.Coached, university, university.GetMetadata());
        ScreenManager.Instance.SwitchTo<InboxScreen>();
        await run.Press("ActionButton");
        Assert.IsType<UniversityScreen>(ScreenManager.Instance.CurrentScreen);

        // Once university 12 belongs to the coach, the inbox's button leads to his own
        // university's screen instead of the general one.
        Engine.CoachTakesOwnership(12);
        ScreenManager.Instance.GoBack(true);
        await run.Press("ActionButton");
        Assert.IsType<MyUniversityScreen>(ScreenManager.Instance.CurrentScreen);
    }

    [AvaloniaFact]
    public async Task Every_plan_names_what_it_brings()
    {
        using ScreenRun run = await ScreenRun.Begin();
        UniversityMetadatas metadatas = Engine.UniversityMetadatas;
        string[] plans = [.. metadatas.ListPolicies.Select(CampusArt.DescribePlan), .. metadatas.ListBuildings.Select(CampusArt.DescribePlan)];
        Assert.DoesNotContain(plans, plan => Nameless().IsMatch(plan));
    }

    /// <summary>
    /// Finds a bonus at the end of a text with no word after it: "Sports hall (+5)" matches, "+5
    /// energy" does not.
    /// </summary>
    [GeneratedRegex(@"\+\d+\s*\)?$")]
    private static partial Regex Nameless();

    /// <summary>
    /// The strategy is the index into the translated list, counted from 0, so a number beyond its
    /// end throws.
    /// </summary>
    private static string GetSpecialty(int strategy) => TranslationService.Instance.GetStringArray("draft_university_specialties")[strategy];
}
