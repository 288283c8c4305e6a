/*
 * Poses and paints the arms. Limbs turns the pose's gesture into two optional limbs, and EachArm
 * hands them on, the right one through a mirrored canvas, so both are written in the coordinates
 * of her left arm. HangingArms and BusyArms split them between arms at her side and arms that do
 * something. A busy arm is painted in stages, because trunk and clothes come between them:
 * WholeArm, then ShoulderJoint, then Forearm and Hand. The colours and widths of the stages come
 * from the outfit's cut.
 */
using SkiaSharp;
using VeskaTcg.Tools.CardPress.Brush;

namespace VeskaTcg.Tools.CardPress.Talents;

sealed partial class PortraitPainter
{
    /// <summary>An arm that does something, given as her left one. The hand goes on from the forearm, bent by some degrees.</summary>
    sealed record Limb(SKPoint Elbow, SKPoint Wrist, Finger[] Fingers, float Bend = 0, Action? Grips = null, float HandSize = 1.2f);

    /// <summary>
    /// Root of the upper arm and close to the pivot of puffed sleeves. As y grows downwards, an
    /// elbow with y below 197 is raised above the shoulder.
    /// </summary>
    static readonly SKPoint Shoulder = new(102, 197);

    /// <summary>An arm that is null hangs at her side.</summary>
    (Limb? Left, Limb? Right) Limbs => pose.Gesture switch
    {
        Gesture.Wave => (new(new(160, 325), new(180, 212), OpenHand), null),
        Gesture.Peace => (new(new(154, 322), new(166, 202), TwoFingers), null),
        Gesture.Fist => (new(new(150, 335), new(156, 234), Fist, -6), null),
        Gesture.Sing => (null, Singing),
        Gesture.Hail => (new(new(196, 132), new(218, 22), OpenHand, 6), Akimbo),
        Gesture.Cheer => Both(new(new(204, 186), new(198, 78), Fist, -6)),
        Gesture.Salute => (new(new(218, 176), new(168, 66), TwoFingers, -34), null),
        Gesture.Hush => (new(new(116, 312), new(56, 196), OneFinger, 6), null),
        Gesture.Paws => Both(new(new(128, 306), new(92, 180), Fist, -4)),
        Gesture.Hips => Both(Akimbo),
        Gesture.TwoPeace => Both(new(new(146, 300), new(146, 178), TwoFingers, 12)),
        Gesture.Treasure => Both(new(new(140, 326), new(74, 286), Cupped, 52, HandSize: 1.05f)),
        Gesture.Conjure => (new(new(146, 316), new(204, 232), Cupped, 40), Akimbo),
        Gesture.Hug => Both(new(new(144, 322), new(66, 318), Fist, 14, HandSize: 1.05f)),
        Gesture.Sip => (new(new(138, 318), new(88, 238), Fist, -14, HandSize: 1.05f), null),
        Gesture.Read => Both(new(new(146, 330), new(104, 288), Fist, 10, HandSize: 1)),
        Gesture.Balloon => (new(new(156, 312), new(192, 214), Fist, -14), null),
        Gesture.Bouquet => (new(new(142, 330), new(52, 326), Fist, 20, HandSize: 1.05f), null),
        Gesture.Parasol => (new(new(146, 330), new(78, 282), Fist, 20, HandSize: 1.1f), null),
        Gesture.Reach => (new(new(164, 280), new(196, 226), OpenHand, -8, HandSize: 1.9f), Singing),
        Gesture.Anthem => (new(new(188, 118), new(226, 8), OneFinger), Singing),
        Gesture.Guitar => (new(new(166, 322), new(196, 232), Fist, -40, HandSize: 1.05f), new(new(176, 278), new(92, 318), Fist, HandSize: 1.05f)),
        Gesture.Penlights => Both(new(new(190, 262), new(204, 152), Fist, 6, Penlight)),
        _ => (null, null),
    };

    /// <summary>
    /// Carries its own microphone, so a gesture that uses it needs no other prop.
    /// </summary>
    Limb Singing => new(new(136, 322), new(62, 218), Fist, 8, Microphone, 1.14f);

    static Limb Akimbo => new(new(186, 300), new(112, 368), Fist, HandSize: 1.05f);

    /// <summary>
    /// One limb serves for both sides, since EachArm mirrors the second.
    /// </summary>
    static (Limb, Limb) Both(Limb limb) => (limb, limb);

    /// <summary>
    /// These are the cuts for which Dress draws no long sleeve. Keep the two in step: Dress clothes
    /// the forearms of hanging arms only, while a busy forearm is clothed by the paint chosen here.
    /// </summary>
    bool BareArms => recipe.Outfit.Cut is "sundress" or "gothic" or "maid" or "vest" or "overall" or "knit" or "armour";

    SKColor ForearmPaint => BareArms ? skin : recipe.Outfit.Cut is "sport" ? Second : Main;

    /// <summary>
    /// For "idol" and "sport" the sleeve starts below a bare upper arm, so the two bones differ in
    /// colour.
    /// </summary>
    SKColor UpperArmPaint => recipe.Outfit.Cut is "idol" or "sport" ? skin : ForearmPaint;

    (float Elbow, float Wrist) Girth => BareArms ? (20, 14) : recipe.Outfit.Cut is "kimono" ? (30, 36) : (25, 19);

    /// <summary>
    /// Bare skin has an ink of its own; cloth derives its ink from its colour.
    /// </summary>
    SKColor InkOf(SKColor paint) => paint == skin ? SkinInk : paint.Ink();

    /// <summary>
    /// Passes null on for a hanging arm, so the callback has to deal with it.
    /// </summary>
    void EachArm(Action<Limb?> draw)
    {
        var (left, right) = Limbs;
        draw(left);
        easel.Mirrored(() => draw(right));
    }

    /// <summary>
    /// Together with BusyArms this reaches each arm exactly once, whatever the gesture.
    /// </summary>
    void HangingArms(Action draw) => EachArm(limb =>
    {
        if (limb is null)
            draw();
    });

    void BusyArms(Action<Limb> draw) => EachArm(limb =>
    {
        if (limb is not null)
            draw(limb);
    });

    /// <summary>Draws what sits on the upper arms, turned with them.</summary>
    void OnUpperArms(Action draw) => EachArm(limb =>
    {
        easel.Canvas.Save();
        // The sleeve is drawn for an arm that leans 16 degrees outwards, so that lean gives no
        // turn. For Wave, elbow (160, 325) to shoulder (102, 197) heads about -24 degrees; adding
        // 16 leaves -8, which swings the hem outwards.
        if (limb is not null)
            easel.Canvas.RotateDegrees(Heading(limb.Elbow, Shoulder) + 16, Shoulder.X + 8, Shoulder.Y);
        draw();
        easel.Canvas.Restore();
    });

    /// <summary>Both bones in ink before either is painted, so that no line crosses the elbow.</summary>
    void WholeArm(Limb limb)
    {
        using var upper = UpperArm(limb);
        using var lower = Bone(limb.Elbow, Girth.Elbow, limb.Wrist, Girth.Wrist);
        // A stroke lies half inside its path, so double width leaves one full outline outside once
        // the fill covers the inner half. The lower bone stays unfilled until Forearm paints it.
        easel.Line(upper, InkOf(UpperArmPaint), easel.Outline * 2);
        easel.Line(lower, InkOf(ForearmPaint), easel.Outline * 2);
        easel.Fill(upper, UpperArmPaint);
    }

    /// <summary>
    /// A bare upper arm ends 20 wide even if the sleeve below starts at 25, so the sleeve stands
    /// out around it.
    /// </summary>
    SKPath UpperArm(Limb limb) => Bone(Shoulder, 25, limb.Elbow, UpperArmPaint == skin ? 20 : Girth.Elbow);

    /// <summary>Joins the arm to the trunk, over the trunk's outline.</summary>
    void ShoulderJoint(Limb limb)
    {
        using var upper = UpperArm(limb);
        easel.Fill(upper, UpperArmPaint);
    }

    /// <summary>The forearm comes last, in front of body and hair.</summary>
    void Forearm(Limb limb)
    {
        var (elbow, wrist) = Girth;
        var length = SKPoint.Distance(limb.Elbow, limb.Wrist);
        var paint = ForearmPaint;
        using var bone = Bone(limb.Elbow, elbow, limb.Wrist, wrist);
        easel.Fill(bone, paint);
        // Puts the origin on the wrist with the forearm pointing up, so the elbow lies at (0,
        // length) and the shading needs no angles of its own.
        easel.At(limb.Wrist.X, limb.Wrist.Y, 1, Heading(limb.Elbow, limb.Wrist), () =>
        {
            // Invariant formatting is needed because a decimal comma would break the
            // comma-separated points.
            easel.Fill(FormattableString.Invariant($"{wrist},0! {elbow},{length}! {elbow * 0.4f},{length * 0.8f} {wrist * 0.45f},0!"), paint == skin ? SkinShade.Fade(0.55f) : paint.Shade(0.8f));
            // Stops 8 short of the elbow, so the side lines don't run across the joint.
            easel.BothSides(() => easel.Line(FormattableString.Invariant($"{wrist + 1},0 {elbow + 1},{length - 8}"), InkOf(paint), easel.Outline));
        });
    }

    void Hand(Limb limb)
    {
        var heading = Heading(limb.Elbow, limb.Wrist);
        if (!BareArms)
        {
            // Three wider than the wrist on each side: 22 for a plain sleeve, 39 for "kimono".
            var half = Girth.Wrist + 3;
            // The cuff turns with the forearm alone; Bend is added only for the hand, which is
            // drawn over it.
            easel.At(limb.Wrist.X, limb.Wrist.Y, 1, heading, () =>
                easel.Shape(FormattableString.Invariant($"{-half},-4! 0,-9 {half},-4! {half + 1},16! 0,20 {-half - 1},16!"), recipe.Outfit.Cut is "sport" ? Main : Second));
        }

        easel.At(limb.Wrist.X, limb.Wrist.Y, limb.HandSize, heading + limb.Bend, () =>
        {
            // The prop goes first, so that the fingers close over it.
            limb.Grips?.Invoke();
            HandShape(limb.Fingers);
        });
    }

    /// <summary>Degrees clockwise from straight up.</summary>
    static float Heading(SKPoint from, SKPoint to) => float.RadiansToDegrees(MathF.Atan2(to.X - from.X, from.Y - to.Y));

    /// <summary>Round at its root, and tapering to a straight end.</summary>
    static SKPath Bone(SKPoint root, float thick, SKPoint end, float thin)
    {
        var length = SKPoint.Distance(root, end);
        // Built upright with the thin end at the origin and the root at y = length, bulging one
        // more thickness beyond to round off the joint.
        var path = Curve.Closed(FormattableString.Invariant(
            $"{-thin},0! {thin},0! {thick},{length}! {thick * 0.72f},{length + (thick * 0.7f)} 0,{length + thick} {thick * -0.72f},{length + (thick * 0.7f)} {-thick},{length}!"));
        // Rotation has to come before the move, as the shape turns about its end at the origin.
        // The caller disposes of the path.
        path.Transform(SKMatrix.CreateRotationDegrees(Heading(root, end)).PostConcat(SKMatrix.CreateTranslation(end.X, end.Y)));
        return path;
    }
}
