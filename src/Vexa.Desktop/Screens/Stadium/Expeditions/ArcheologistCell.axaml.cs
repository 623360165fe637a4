/*
 * Draws a card for one archeologist, or for a place in the crew that is still free. The caller
 * makes a cell, fills it with either SetArcheologist or ShowFreePlace, and then adds buttons with
 * AddAction. Skill lines are appended without clearing older ones, so a cell is filled once and
 * replaced by a new one when the data changes.
 */
using Avalonia.Controls;
using Avalonia.Layout;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>Somebody who travels for the museum, or would like to; or a backpack that nobody carries yet.</summary>
public sealed partial class ArcheologistCell : GameControl
{
    public ArcheologistCell() => InitializeComponent();

    /// <param name="archeologist">Who it is.</param>
    /// <param name="data">Knows what one calls him.</param>
    /// <param name="job">The key of what he does in the crew; nothing for a candidate.</param>
    public void SetArcheologist(ExpeditionArcheologist archeologist, ExpeditionsData data, string? job)
    {
        AvatarView.SetNpc(archeologist);
        // Without a job the label tells the age instead.
        JobLabel.Text = job is null ? GetString("expeditions_age", archeologist.Age) : GetString(job);
        MoraleLabel.Text = GetString("expeditions_morale_change", Figures.Signed(archeologist.GetMoraleBonus()));
        NameLabel.Text = archeologist.GetCompleteName();
        // The capital letter comes last, so that it is applied to the text after its placeholders
        // are replaced.
        SubtitleLabel.Text = Career.Texts.ReplaceAllProceduralText(archeologist.GetSubtitle(data), '|').UcFirst();
        BioLabel.Text = archeologist.Bio;
        ToolTip.SetTip(BioLabel, archeologist.Bio);
        // The translated names must stand in the order history, wit, charisma, because they are
        // matched by position.
        string[] names = GetStringArray("expeditions_skill_names");
        Skills.Children.AddRange(
        [
            new CoachSkillLine(names[0], archeologist.HistorySkill),
            new CoachSkillLine(names[1], archeologist.WitSkill),
            new CoachSkillLine(names[2], archeologist.CharismaSkill),
        ]);
    }

    public void ShowFreePlace()
    {
        AvatarView.IsVisible = false;
        Backpack.IsVisible = true;
        JobLabel.Text = GetString("expeditions_crew_secondaries");
        NameLabel.Text = GetString("expeditions_crew_free");
        SubtitleLabel.IsVisible = false;
        BioLabel.Text = GetString("expeditions_crew_free_hint");
    }

    public void AddAction(string text, Action act, string? whyNot = null)
    {
        Button button = new() { Content = text, HorizontalAlignment = HorizontalAlignment.Stretch, HorizontalContentAlignment = HorizontalAlignment.Center, Classes = { "outline" } };
        button.Click += (_, _) => act();
        // The reason doubles as the switch: null enables the button, any text disables it and
        // becomes its tip.
        button.IsEnabled = whyNot is null;
        // Avalonia shows no tip on a disabled control by default, and the reason is needed just
        // then.
        ToolTip.SetShowOnDisabled(button, true);
        ToolTip.SetTip(button, whyNot);
        Actions.Children.Add(button);
    }
}
