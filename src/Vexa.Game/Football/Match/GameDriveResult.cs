namespace Vexa.Game.Football;

/// <summary>What has come of a play.</summary>
public readonly record struct GameDriveResult(int ActionType, string ActionTitle, string ActionText, bool IsTouchDown = false, bool IsFieldGoal = false)
{
    public const int TYPE_PASS_FAILED = 0;
    public const int TYPE_PASS_SUCCESSFUL = 1;
    public const int TYPE_RECEPTION_FAILED = 2;
    public const int TYPE_PASS_AND_RUSH = 3;
    public const int TYPE_SACK = 4;
    public const int TYPE_INTERCEPTION = 5;
    public const int TYPE_TOUCHDOWN = 6;
    public const int TYPE_RUSH = 7;
    public const int TYPE_RUSH_FAILED = 8;
    public const int TYPE_PUNT = 9;
    public const int TYPE_FG = 10;

    public bool IsSuccess() => IsFieldGoal || ActionType is TYPE_PASS_SUCCESSFUL or TYPE_PASS_AND_RUSH or TYPE_TOUCHDOWN or TYPE_RUSH;
}
