namespace Vexa.Game.CareerModes;

/// <summary>The trees of a player: first that of his position, then those for everybody who has come far.</summary>
public enum SkillTree
{
    Position = 0,
    Mastery = 1,
    Superhero = 2,
}
