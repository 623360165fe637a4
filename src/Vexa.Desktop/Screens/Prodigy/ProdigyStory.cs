/*
 * Puts the prodigy's face, name and position on a story page, for the stories built on this class.
 */
namespace Vexa.Desktop.Screens.Prodigy;

/// <summary>A story that the prodigy tells his coach.</summary>
public abstract class ProdigyStory : StoryPopup
{
    protected void ShowProdigy(ProdigyCharacter character, SportsTeam team)
    {
        Face.Team = team;
        Face.Person = ProdigyFace.Of(character);
        // Turns the picture Face holds by now, so Team and Person have to be set first.
        Face.Source = Faces.Turn(Face.Source, Faces.Left, "parted");
        ShowName($"{character.FirstName} {character.Name}", PlayerUiHelper.GetPlayerPositionLabel(this, character));
        NextGame.IsVisible = false;
    }
}
