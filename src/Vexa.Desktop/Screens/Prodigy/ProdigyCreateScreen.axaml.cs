/*
 * Leads through three pages: name, face and position, then the first skill level, then the first
 * piece of gear. Until the end the choices are kept in the fields of the screen and in preview, a
 * character made just for showing; OnStartClick then has the engine create the real one and opens
 * the main screen. ShowMarks draws the state of preview before and after the purchase, and
 * SwitchPages moves from one page to the next.
 */
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Threading;

namespace Vexa.Desktop.Screens.Prodigy;

/// <summary>Somebody young stands at the door frame for the first time: who he is, his first mark, and his first shoes.</summary>
public sealed partial class ProdigyCreateScreen : ProdigyAbstractScreen
{
    /// <summary>
    /// Made once and then changed in place, since the door frame keeps the first list it is given
    /// and ignores later ones.
    /// </summary>
    private readonly SkillMark[] marks;

    /// <summary>What he will begin with, to show it; he is created at the end.</summary>
    private readonly ProdigyCharacter preview = new();

    private Person person = ProdigyFace.Draw(false);

    public ProdigyCreateScreen()
    {
        InitializeComponent();
        marks = SkillMark.CreateAll(OnSkillClick);
        PositionStep.Chosen += OnPositionPicked;
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_PRODIGY_CREATE";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        // With a character already there, this hands over to the main screen before any setup is
        // done.
        if (Character is not null)
        {
            Finish(true);
            NavigateToScreen<ProdigyMainScreen>();
            return;
        }

        base.OnNavigateTo(args, fromBack);
        if (!fromBack)
        {
            ShowAnotherFace();
            WhoHint.Text = GetString(PlayerProfile?.HasPlayedProdigy == true ? "prodigy_create_second" : "prodigy_create_who_hint");
            PositionHint.Text = GetString("prodigy_create_position_no_pick_yet");
            OnFormChanged(null, null);
            Dispatcher.UIThread.Post(() => FirstNameField.Focus());
        }
    }

    private void ShowAnotherFace()
    {
        person = ProdigyFace.Draw(preview.IsFemale());
        Door.Person = ProdigyFace.AtTheDoor(person, CoachTeam);
    }

    private void OnAnotherFaceClick(object? sender, RoutedEventArgs e) => ShowAnotherFace();

    private void OnPositionPicked()
    {
        PositionHint.Text = GetStringArray("prodigy_create_position_picked")[PositionStep.Position];
        OnFormChanged(null, null);
    }

    /// <summary>
    /// Also called by hand with nulls, as neither argument is used. A position below zero counts as
    /// not picked and keeps the button off.
    /// </summary>
    private void OnFormChanged(object? sender, TextChangedEventArgs? e) => MeasureButton.IsEnabled =
        ProdigyEngine.CanBeCalled(FirstNameField.Text ?? "") && ProdigyEngine.CanBeCalled(LastNameField.Text ?? "") && PositionStep.Position >= 0;

    private void OnMeasureClick(object? sender, RoutedEventArgs e)
    {
        Greeting.Text = Strings.CleanInput(FirstNameField.Text ?? "");
        AnotherButton.IsVisible = false;
        SkillHint.Text = GetString("prodigy_create_improve_skill_hint");
        ShowMarks(isOpen: true);
        Pages.Classes.Add("measured");
        SwitchPages(WhoPage, SkillPage);
    }

    /// <summary>The first level goes into shooting.</summary>
    private void ShowMarks(bool isOpen)
    {
        SkillPoints.Text = Figures.Whole(preview.SkillPoints);
        // Opens the way on once the level has been bought, so nobody gets past with it unspent.
        SkillButton.IsEnabled = !isOpen;
        foreach (SkillMark mark in marks)
        {
            // Skill 0 alone gets a price, and just while isOpen; the others get null, and so does
            // skill 0 after the purchase.
            mark.Show(preview.GetSkill(mark.Skill), 0, isOpen && mark.Skill == 0 ? Engine.GetNextSkillLevelPrice(preview.Skill1) : null, true);
        }

        Door.ShowMarks(marks, preview.Level);
    }

    private void OnSkillClick(SkillMark mark)
    {
        // The price depends on the level of Skill1, so it is taken before ImproveSkill raises the
        // level; afterwards it would be that of the next one.
        preview.AddSkillPoints(-Engine.GetNextSkillLevelPrice(preview.Skill1));
        preview.ImproveSkill(mark.Skill, 1);
        SkillHint.Text = GetString("prodigy_create_improve_skill_success");
        ShowMarks(isOpen: false);
        SkillButton.Focus();
    }

    private void OnSkillValidated(object? sender, RoutedEventArgs e)
    {
        ProdigyEquipment first = Metadata.GetEquipmentById(Metadata.InitialItemId)!;
        Item.Source = GearPicture.Of(first);
        ItemHint.Text = GetString("prodigy_create_gear_hint", first.Name);
        SwitchPages(SkillPage, ItemPage);
    }

    private void OnStartClick(object? sender, RoutedEventArgs e)
    {
        if (PlayerProfile?.HasPlayedProdigy == true)
        {
            SendEvent("EVENT_PRODIGY_START_FABULOUS");
        }

        // The engine gets position, names and face; what was done to preview isn't passed on.
        Engine.CreateCharacter(PositionStep.Position, FirstNameField.Text ?? "", LastNameField.Text ?? "", FaceText.Write(Casting.GetFace(person)));
        Finish(false);
        NavigateToScreen<ProdigyMainScreen>();
    }

    private static void SwitchPages(Control from, Control to)
    {
        from.IsVisible = false;
        to.IsVisible = true;
        AnimationUtils.FadeIn(to).Watch();
    }
}
