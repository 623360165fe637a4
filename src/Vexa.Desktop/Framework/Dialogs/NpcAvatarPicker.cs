/*
 * Shows a scrolling grid of portrait buttons and hands back the path of the one that is clicked.
 * Show builds the cells anew and then asks through QuestionPopup, whose task completes once. A
 * click ends in Answer with the cell's path; the cancel button and the way back end in Hide, which
 * answers null.
 */
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Input;

namespace Vexa.Desktop.Framework;

/// <summary>Lets the player pick the portrait of somebody in the game, women first.</summary>
public class NpcAvatarPicker : QuestionPopup<string?>
{
    private const double MostHeight = 520;

    private readonly WrapPanel content = new() { ItemSpacing = 8, LineSpacing = 8 };

    public NpcAvatarPicker()
        : base(null)
    {
        DialogWidth = 692;
        Title = GetString("avatar_picker_title");
        XYFocus.SetNavigationModes(content, XYFocusNavigationModes.Keyboard);
        Content = new ScrollViewer { Content = content, MaxHeight = MostHeight };
        AddButton(GetString("cancel"), OnNothingSelected);
    }

    public string BaseAvatarPath { get; init; } = "default/";

    public string FemaleSpritePath { get; init; } = "npc_portrait_female_";

    public string MaleSpritePath { get; init; } = "npc_portrait_male_";

    /// <summary>
    /// The highest index is included, since counting starts at 1: 19 gives the paths
    /// npc_portrait_female_1 to npc_portrait_female_19.
    /// </summary>
    public int MaxFemaleAvatarIndex { get; init; } = 19;

    public int MaxMaleAvatarIndex { get; init; } = 29;

    /// <summary>Answers the picked portrait's path below <see cref="BaseAvatarPath"/>, or nothing.</summary>
    public Task<string?> Show(INpc? npc = null)
    {
        content.Children.Clear();
        IEnumerable<string> women = Enumerable.Range(1, MaxFemaleAvatarIndex).Select(index => FemaleSpritePath + index);
        IEnumerable<string> men = Enumerable.Range(1, MaxMaleAvatarIndex).Select(index => MaleSpritePath + index);
        // The spoken number runs on across both groups: by default the first man is number 20,
        // though his path ends in 1. Anyone but a MinorCoach, or nobody, gives a null age.
        content.Children.AddRange([.. women.Concat(men).Select((path, index) => CreateCell(path, index + 1, (npc as MinorCoach)?.Age))]);
        return Ask();
    }

    public void OnNothingSelected() => Hide();

    private Button CreateCell(string path, int number, int? age)
    {
        AvatarView portrait = new() { Width = 72, Height = 72 };
        portrait.LoadDefaultAvatar(BaseAvatarPath + path, age);
        Button cell = new() { Content = portrait, Classes = { "square" } };
        AutomationProperties.SetName(cell, $"{GetString("player_portrait")} {number}");
        cell.Click += (_, _) => Answer(path);
        return cell;
    }
}
