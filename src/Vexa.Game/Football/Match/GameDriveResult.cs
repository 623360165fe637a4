/*
 * Carries the outcome of one play as an immutable value, whose number, texts and flags are set
 * independently by whoever creates it.
 */
namespace Vexa.Game.Football;

/// <summary>What has come of a play.</summary>
public readonly record struct GameDriveResult(int ActionType, string ActionTitle, string ActionText, bool IsTouchDown = false, bool IsFieldGoal = false)
{
    public const int TypePassFailed = 0;
    public const int TypePassSuccessful = 1;
    public const int TypeReceptionFailed = 2;
    public const int TypePassAndRush = 3;
    public const int TypeSack = 4;
    public const int TypeInterception = 5;
    public const int TypeTouchdown = 6;
    public const int TypeRush = 7;
    public const int TypeRushFailed = 8;
    public const int TypePunt = 9;
    public const int TypeFieldGoal = 10;

    /// <summary>
    /// A field goal counts by its flag alone: TypeFieldGoal without IsFieldGoal is no success.
    /// </summary>
    public bool IsSuccess() => IsFieldGoal || ActionType is TypePassSuccessful or TypePassAndRush or TypeTouchdown or TypeRush;
}
