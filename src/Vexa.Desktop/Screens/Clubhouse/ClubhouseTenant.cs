using Room = Vexa.Game.CareerModes.ClubhouseRooms.Room;

namespace Vexa.Desktop.Screens.Clubhouse;

/// <summary>Who may have a room of the house.</summary>
/// <param name="Label">The key of the name on the floor.</param>
/// <param name="Screen">The screen behind the door; nothing where something else opens.</param>
internal sealed record ClubhouseTenant(Room Room, string Label, Type? Screen)
{
    /// <summary>The name for the tour and the tests, if it isn't made of the room.</summary>
    public string? Name { get; init; }
}
