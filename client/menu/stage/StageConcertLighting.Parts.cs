using System.Numerics;
using VeskaTcg.Platform;

namespace VeskaTCG.Menu;

public sealed partial class StageConcertLighting
{
    /// <summary>How the model had a node before the concert began.</summary>
    sealed class Pose(Node node)
    {
        public Node Node { get; } = node;
        public Vector3 Position { get; } = node.LocalPosition;
        public Quaternion Rotation { get; } = node.Rotation;

        public void Restore()
        {
            if (Node.IsAlive()) (Node.LocalPosition, Node.Rotation) = (Position, Rotation);
        }
    }

    /// <summary>One of the crowd: arm, hand and lightstick swing as one about the shoulder.</summary>
    sealed record AudienceWave(Pose[] Parts, Vector3 Shoulder, float Phase)
    {
        /// <summary>In which half of the hall this one stands: 0 or 1.</summary>
        public int Side { get; } = Parts[0].Node.Parent!.LocalPosition.X < 0 ? 0 : 1;

        public void Swing(float time)
        {
            var (a, b) = (1.65f * time + Phase, 0.8f * time + Phase);
            var swing = VeskaTcg.Platform.Rotation.Euler(7 * MathF.Sin(a), 3 * MathF.Sin(b), 14 * MathF.Sin(a + 0.6f));
            foreach (var part in Parts)
            {
                if (!part.Node.IsAlive()) continue;
                part.Node.LocalPosition = Shoulder + Vector3.Transform(part.Position - Shoulder, swing);
                part.Node.Rotation = part.Rotation.Then(swing);
            }
        }
    }

    sealed record MovingHead(Pose Fixture, Vector3 Axis, StageLight Light, float Phase);
}
