/*
 * Hands each pointer event on to the GameKoikoi2 instance, looked up anew each time, and returns
 * its answer, or false while there is none. Keys are awaited only while a GameInput exists and
 * reports this inputTarget as active.
 */
using System.Numerics;

namespace Zuvanta.Match;

/// <summary>Tells the controller what the pointer does on the table, without taking any press.</summary>
public sealed class CardInputTarget : InputTargetBase
{
    static GameKoikoi2? Game => GameKoikoi2.GetInstance();

    public override bool AwaitsKeys => GameInput.GetInstance()?.IsActiveTarget(inputTarget) == true;

    public override bool OnMousePush(Vector2 position) => Game?.OnMousePush(position) ?? false;

    public override bool OnMouseMove(Vector2 position) => Game?.OnMouseMove(position) ?? false;

    public override bool OnMousePull(Vector2 position) => Game?.OnMousePull(position) ?? false;

    public override bool OnMouseCancel(Vector2 position) => Game?.OnMouseCancel(position) ?? false;

    public override bool OnMouseHover(Vector2 position) => Game?.OnMouseHover(position) ?? false;
}
