/*
 * Moves, fades and decorates one hand of the screen. Movement routines hand Pose offsets from the
 * resting place, and Pose carries the name, the burst and the ground shadow along with the hand.
 * The two effects exist only after the first ShowEffects; HideEffects turns them off but keeps
 * them for next time. BecomePlain changes the hand's size, and HideEffects gives the old one back.
 */
using System.Numerics;
using VeskaTcg.Platform;
using VeskaTCG.View;

namespace VeskaTCG.Menu;

public sealed partial class LoadingScreenView
{
    /// <summary>One of the two hands, with what belongs to it.</summary>
    sealed class Side(string owner, Node? hand, Picture? icon, Node? name, float towards)
    {
        const float HandSize = 320;
        const float ShadowSize = 270;
        const float BurstSize = 380;
        const float ShadowBelow = 116;

        /// <summary>
        /// Read once, at construction, so a Side has to be made while its hand is at rest. Poses
        /// are measured from here and don't add up.
        /// </summary>
        readonly Vector2 home = hand?.Position ?? default;
        readonly Vector2 usualSize = hand?.Size ?? default;

        /// <summary>-1 for a hand that is shown mirrored.</summary>
        readonly float direction = hand?.Scale.X < 0 ? -1 : 1;

        ActionPulseGraphic? shadow;

        public ActionPulseGraphic? Burst { get; private set; }

        /// <param name="inward">How far towards the other hand.</param>
        /// <param name="angle">In degrees, seen from a hand that isn't mirrored.</param>
        public void Pose(float inward, float lift, float angle, float scale)
        {
            if (hand is null) return;
            // The sign of towards turns inward into left or right: with towards at -1, an inward
            // of 40 moves the hand by -40.
            hand.Position = home + new Vector2(inward * towards, lift);
            hand.Rotation = Rotation.Z(angle * direction);
            // Keeps the mirroring, which a plain scale would undo: 1.3 on a mirrored hand gives
            // (-1.3, 1.3, 1).
            hand.Scale = new(scale * direction, scale, 1);
            // The name follows sideways but keeps its own height when the hand lifts.
            if (name is not null) name.Position = new(hand.Position.X, name.Position.Y);
            if (Burst is not null) Burst.Node.Position = hand.Position;
            RestShadow(inward, lift);
        }

        public void Fade(float alpha)
        {
            if (icon is not null) icon.Color = icon.Color.WithAlpha(alpha);
        }

        public void Reset()
        {
            Pose(0, 0, 0, 1);
            Fade(1);
            Burst?.Configure(ActionPulseKind.Impact, RpsCyan, RestingContact);
            Burst?.Frame(0, 0);
        }

        public void BecomePlain()
        {
            LoadingScreenView.BecomePlain(icon);
            if (hand is not null) hand.Size = new(HandSize);
        }

        public void ShowEffects(Node chrome)
        {
            if (hand is null) return;
            shadow ??= AddPulse(chrome, "Shadow", ShadowSize, ActionPulseKind.ContactShadow, Color.Black);
            Burst ??= AddPulse(chrome, "Burst", BurstSize, ActionPulseKind.Impact, RpsCyan);
            shadow.Node.Active = Burst.Node.Active = true;
            RestShadow(0, 0);
        }

        public void HideEffects()
        {
            if (shadow is not null) shadow.Node.Active = false;
            if (Burst is not null) Burst.Node.Active = false;
            if (hand is not null) hand.Size = usualSize;
        }

        // The higher the hand, the smaller and fainter what it throws on the ground.
        void RestShadow(float inward, float lift)
        {
            if (shadow is null) return;
            // A lift of 47.5 gives 0.5, hence a scale of 0.88 and a strength of 0.55. From 95
            // upwards nothing changes any more, and a negative lift counts as none.
            var height = Math.Clamp(lift / 95, 0, 1);
            // Leaves the lift out, so that the shadow stays on the ground while the hand rises.
            shadow.Node.Position = home + new Vector2(inward * towards, -ShadowBelow);
            shadow.Node.Scale = new(1 - 0.24f * height);
            shadow.Frame(0, 0.8f - 0.5f * height);
        }

        ActionPulseGraphic AddPulse(Node chrome, string part, float size, ActionPulseKind kind, Color tint)
        {
            var node = new Node($"RpsDefault_{owner}{part}", chrome).Place(Anchor.Center, home, new(size));
            node.SetAsFirstChild();
            return node.Add<ActionPulseGraphic>(pulse =>
            {
                pulse.Configure(kind, tint, 0.42f);
                pulse.Frame(0, 0);
            });
        }
    }
}
