/*
 * Draws everything that a race on a track shows: the racers in each gait, the signs, the boxes for
 * bets, the scenery and the award. trackGallery starts from the common race gallery and adds its
 * own pictures, while addTrackAward is a separate step on a gallery that already exists. Most
 * drawings are closures that call back into the TrackLook with a racer, a gait and a phase, so
 * look and spec must outlive the gallery. A racer's number also picks its colour through silksOf,
 * which ties discs, cloths and portraits together.
 */
#include "media/boards/races/RaceArt.h"
#include "media/paint/Noise.h"

namespace art {

namespace {

namespace track = boards::track;

// The fields on which look.racer draws. The winged one is larger, and frames must pass the size
// that fits the gait, or the figure would be scaled and centred wrongly.
constexpr Size racerSize{190, 140}, wingedSize{260, 220};

// The finish line: chequers on the ground, lit by the lamps above.
void finishBand(cairo_t* c, const Wanted& wanted) {
    // Four columns of squares 10 wide fill the 40 units from -half to half, so a change to one of
    // these numbers needs a change to the other or to the count of columns.
    constexpr double half = 20, square = 10;
    const double middle = wanted.size.w / 2;
    painted(plate(0, 0, wanted.size.w, wanted.size.h), along({0, 0}, {wanted.size.w, 0}, {{0, {0xfff4b0, 0}}, {.5, {0xfff4b0, .9}}, {1, {0xfff4b0, 0}}}))(c);
    // Rows are added until one would start at or below the bottom edge. A height of 95 gives ten
    // rows, the last from 90 to 100, so the final row may run over the edge.
    for (int row = 0; row * square < wanted.size.h; ++row)
        for (int column = 0; column < 4; ++column)
            painted(plate(middle - half + square * column, square * row, square, square), (row + column) % 2 ? Colour{0x1c1c30, .8} : Colour{0xffffff, .95})(c);
    // The two gold lines run from -22 to -19 and from 19 to 22 around the middle. Each overlaps
    // the chequers by 1, which leaves no gap between them.
    for (const double edge : {-half - 2, half - 1}) painted(plate(middle + edge, 0, 3, wanted.size.h), 0xffc83c)(c);
}

void addRacers(Gallery& gallery, const TrackLook& look) {
    // Makes the drawing for one racer and gait. The inner closure copies both, since they are
    // parameters that end with this call, and keeps only `look` by reference.
    const auto frames = [&look](int racer, Gait gait) {
        return [=, &look](cairo_t* c, const Wanted& wanted) {
            const Size made = gait == Gait::winged ? wingedSize : racerSize;
            const auto [x, y] = track::onPicture(racer, {wanted.size.w / 2, wanted.size.h / 2});
            putSketch(c, [&](Figure& figure) { look.racer(figure, racer, gait, double(wanted.frame) / track::strides); }, {x, y},
                      wanted.size.w * track::sizeOf(racer), 0, made);
            // The storm goes on top of the finished racer and outside its sketch, so it gets no
            // outline. It is scaled by the picture's width alone, without track::sizeOf.
            if (gait == Gait::fallen && look.storm) placed(look.storm, {}, wanted.size.w / made.w)(c);
        };
    };
    // Racers count from 1, as silksOf expects. A fallen racer is one still picture, while running
    // and rushing are clips of track::strides frames.
    for (int racer = 1; racer <= track::racers; ++racer) {
        gallery.addClip(numbered(track::running.key, racer), track::strides, frames(racer, Gait::running));
        gallery.addClip(numbered(track::rushing.key, racer), track::strides, frames(racer, Gait::rushing));
        gallery.add(numbered(track::fallen.key, racer), frames(racer, Gait::fallen));
        gallery.add(numbered(track::tag.key, racer), [racer](cairo_t* c, const Wanted& wanted) {
            numberDisc(c, racer, silksOf(racer), middleOf(wanted), wanted.size.w * .47);
        });
        gallery.add(numbered(track::gateNumber.key, racer), [racer](cairo_t* c, const Wanted&) { numberCloth(c, racer, {4, 18, 27, 30}); });
        gallery.add(numbered(track::portrait.key, racer), [&look, racer](cairo_t* c, const Wanted& wanted) {
            putPortrait(c, look, racer, middleOf(wanted), 70);
            numberDisc(c, racer, silksOf(racer), {116, 118}, 28);
        });
    }
    // These three belong to no racer in particular and pass 0. look.racer must therefore accept 0
    // for these gaits and must not hand it to silksOf, whose first racer is 1.
    gallery.addClip(track::golden.key, track::strides, frames(0, Gait::golden));
    gallery.addClip(track::joker.key, track::strides, frames(0, Gait::joker));
    gallery.addClip(track::pegasus.key, track::strides, frames(0, Gait::winged));
    gallery.addClip(track::trail.key, track::strides, [&look](cairo_t* c, const Wanted& wanted) {
        Layer behind(c);
        look.trail(behind, double(wanted.frame) / track::strides);
        behind.put(c);
    });
    gallery.add(track::finish.key, finishBand);
    // The clip is added even when the look has no shadow; its frames then stay blank, and the name
    // can still be found in the gallery.
    gallery.addClip(track::shadow.key, track::strides, [&look](cairo_t* c, const Wanted& wanted) {
        if (look.shadow) look.shadow(c, double(wanted.frame) / track::strides);
    });
}

void tote(cairo_t* c, const TrackLook& look) {
    const TableLook& table = look.race.table;
    Figure frame(c, Size{380, 170});
    // The posts start at y = 100 and the panel, drawn after them, ends at 120, so it hides their
    // upper ends.
    for (const double x : {50., 318.}) frame.add(matter::forged(metal::iron, 3), plate(x, 100, 12, 70));
    place(c, frame.canvas, 2);
    panel(c, {6, 8, 368, 112}, 14, table.panelHue(), table.rim(5));
    gameTitle(c, look.race.tile, {380, 72});
    // The cloths are 40 wide and 54 apart: racer 1 stands at x = 36, racer 2 at 90, with 14
    // between them.
    for (int racer = 1; racer <= track::racers; ++racer) numberCloth(c, racer, {-18. + 54 * racer, 66, 40, 42});
}

void addSigns(Gallery& gallery, const boards::BoardSpec& spec, const TrackLook& look) {
    const TableLook& table = look.race.table;
    for (int count = 1; count <= 3; ++count)
        gallery.add(numbered(track::count.key, count), [count](cairo_t* c, const Wanted& wanted) {
            numberDisc(c, count, count == 3 ? hue::red : count == 2 ? hue::amber : hue::green, middleOf(wanted), 100);
        });
    for (const int place : {1, 2})
        gallery.add(numbered(track::place.key, place), [place](cairo_t* c, const Wanted& wanted) {
            putSketch(c, [&](Figure& cup) {
                const Matter cast = matter::cast(place == 1 ? metal::gold : metal::silver);
                // Handles, stem and foot come first because the bowl must cover the inner halves
                // of the two rings, which leaves only their outer curves as handles.
                cup.add(cast, together({ring({22, 32}, 19, 12), ring({78, 32}, 19, 12), plate(44, 56, 12, 30), plate(28, 82, 44, 13, 4)}));
                cup.add(cast, blob("20,6 | 80,6 | 74,46 50,66 26,46"));
            }, middleOf(wanted), wanted.size.w * .94);
        });
    // `table` is itself a reference into the look, so capturing it by reference still holds after
    // addSigns has returned.
    gallery.add(track::panel.key, [&table](cairo_t* c, const Wanted&) {
        panel(c, {5, 4, 590, 228}, 28, table.panelHue(), table.rim(6), .95);
        const Point light{210, 116};  // a light behind the winner
        clipped(plate(14, 13, 572, 210, 21), [&](cairo_t* c) {
            filled(around(light, 420, {{0, mix(table.cloth, white, .2)}, {.7, table.shade}}))(c);
            // Eighteen steps of pi / 9 make a full turn, and each ray fills half a step: 10
            // degrees of light, then 10 without. The rays are 600 long, more than the 392 or so to
            // the farthest corner, so the clip cuts off their ends and none stops short of the
            // rim.
            for (int ray = 0; ray < 18; ++ray)
                painted(facet({light, polar(light, ray * pi / 9, 600), polar(light, (ray + .5) * pi / 9, 600)}),
                        around(light, 420, {{0, {0xfff8d0, .42}}, {.7, {0xfff8d0, .06}}}))(c);
        })(c);
    });
    gallery.add(track::tote.key, [&look](cairo_t* c, const Wanted&) { tote(c, look); });
    for (const std::string_view kind : boards::raceKinds)
        gallery.add(boards::named(boards::kindTitle.key, kind), [&, kind](cairo_t* c, const Wanted& wanted) {
            racePlaque(c, spec, look.race, kind, wanted.language, {0, 0, wanted.size.w, wanted.size.h});
        });
    addMeterPlate(gallery, spec.panel.meter, table);
}

void addBoxes(Gallery& gallery, const boards::BoardSpec& spec, const TrackLook& look) {
    // The closures refer to the boxes inside spec.boxes, so that container must not change or move
    // while the gallery is in use.
    for (const boards::Box& box : spec.boxes) {
        gallery.add(box.picture(), [&](cairo_t* c, const Wanted&) { look.box(c, look, box); });
        gallery.add(boards::named(spec.row.winner.key, box.id), [&](cairo_t* c, const Wanted&) {
            // The box's id begins and ends with a racer's digit. "25" gives cloths 2 and 5 side by
            // side; "3" or "33" has the same digit at both ends and gives one portrait with a
            // number disc.
            const int first = box.id.front() - '0', last = box.id.back() - '0';
            if (first == last) {
                putPortrait(c, look, first, {29, 28}, 26);
                return numberDisc(c, first, silksOf(first), {72, 28}, 15.5);
            }
            numberCloth(c, first, {5, 5, 38, 46});
            numberCloth(c, last, {45, 5, 38, 46});
        });
    }
}

}  // namespace

// `racer` must be 1 to 6, and nothing checks it; 0, used for racers without a number, has no
// silks. The table is static, so the reference stays valid for closures that keep it.
const Hue& silksOf(int racer) {
    static constexpr Hue silks[] = {hue::red, hue::blue, {0xfff6a0, 0xf4c010, 0x8a5404}, hue::green, {0xffb8ec, 0xe044c0, 0x700e62},
                                    {0xa8fff8, 0x14c0c8, 0x064a5c}};
    return silks[racer - 1];
}

// The place gets a layer of its own so that the blur touches nothing already drawn on `c`. The
// function is moved into the drawing, which then depends on no variable of the caller unless the
// function itself does.
Drawing outOfFocus(std::function<void(Layer&)> place) {
    return [place = std::move(place)](cairo_t* c) {
        Layer scene(c, Area{0, 0, 960, 640});
        place(scene);
        blur(scene, 4);
        scene.put(c);
    };
}

void goldenSparks(Figure& figure, double phase) {
    // The stars keep their places sideways, from 24 to 164 in steps of 28, while the phase changes
    // their heights through the noise. The same phase gives the same sparks again.
    for (int i = 0; i < 6; ++i) figure.mark(star({24 + 28. * i, 20 + 90 * noise(i * 3, phase * 12)}, 4, 8, 1.6), white);
}

void putRacer(cairo_t* c, const TrackLook& look, int racer, Point middle, double width, double phase) {
    putSketch(c, [&](Figure& figure) { look.racer(figure, racer, Gait::running, phase); }, middle, width, 0, racerSize);
}

void putPortrait(cairo_t* c, const TrackLook& look, int racer, Point middle, double radius) {
    const Hue& hue = silksOf(racer);
    // The radius always covers 48 units of the racer's field, so portraits of all sizes show the
    // same part of it. At radius 70 the zoom is about 1.46 and the whole racer is 277 wide.
    const double zoom = radius / 48;
    painted(disc(middle, radius), around(middle, radius, {{0, mix(hue.light, white, .5)}, {1, hue.body}}), [&](cairo_t* c) {
        // putRacer places the middle of the field, {95, 70}, not the head. Adding the way from
        // head to middle corrects this: a head at {150, 40} moves the racer by -55 and 30, times
        // the zoom, and so lands in the middle of the disc.
        putRacer(c, look, racer, middle + (Point{racerSize.w / 2, racerSize.h / 2} - look.head) * zoom, racerSize.w * zoom);
    })(c);
    // Drawn last, because the rim must cover the disc's edge: it reaches from about .94 to 1.02 of
    // the radius.
    putSketch(c, [&](Figure& rim) { rim.add(matter::cast(*look.race.table.metal), ring({50, 50}, 49, 45)); }, middle, radius * 2.08);
}

void numberCloth(cairo_t* c, int racer, const Area& area) {
    const Hue& hue = silksOf(racer);
    Figure cloth(c, area.grown(4));
    // The coloured plate above is 2.2 smaller on each side, so this white one remains visible as a
    // border.
    cloth.add(matter::lacquer(2), plate(area, 7), white);
    cloth.add(matter::lacquer(2), plate(area.grown(-2.2), 5),
              down(area.y, area.y + area.h, {{0, mix(hue.body, hue.light, .4)}, {.5, hue.body}, {1, mix(hue.body, hue.deep, .4)}}));
    place(c, cloth.canvas, 1.5);
    label(c, std::to_string(racer), {typeface::heavy, area.w * .86}, area.middle(), {.line = hue.deep * .5, .lineWidth = 2});
}

Gallery trackGallery(const boards::BoardSpec& spec, const TrackLook& look) {
    // Only for a race whose course is a TrackSpec; any other kind of show or course makes std::get
    // throw before a picture is added.
    const auto& course = std::get<boards::TrackSpec>(std::get<boards::RaceSpec>(spec.show).course);
    Gallery gallery = raceGallery(spec, look.race);
    addRacers(gallery, look);
    addSigns(gallery, spec, look);
    addBoxes(gallery, spec, look);
    const auto addScene = [&](std::string_view name, const auto& scene) {
        // `scene` is captured by reference and must therefore be a member of the look, as in both
        // calls below. A temporary would be gone before the first drawing.
        gallery.add(name, [&scene](cairo_t* c, const Wanted&) {
            Layer layer(c);
            scene(layer);
            layer.put(c);
        });
    };
    addScene(course.own(track::ground.key), look.ground);
    addScene(spec.panel.ground.key, look.paddock);
    addSketch(gallery, course.own(track::rail.key), look.rail);
    addSketch(gallery, course.own(track::endpoint.key), look.endpoint);
    // Frames 0 to 3 open the gate by 0, 1/3, 2/3 and 1. The divisor is one less than the count of
    // frames, so that the last shows it fully open; change both together.
    gallery.addClip(track::gate.key, 4, [&look](cairo_t* c, const Wanted& wanted) {
        putSketch(c, [&](Figure& figure) { look.gate(figure, wanted.frame / 3.); }, middleOf(wanted), wanted.size.w, 0, wanted.size);
    });
    return gallery;
}

void addTrackAward(Gallery& gallery, const TrackLook& look, const JackpotOrnament& ornament) {
    // Each racer gets a different phase so that they don't run in step: .37 for racer 1, 1.11 for
    // 3, 2.22 for 6. look.racer must therefore accept phases above 1.
    const auto running = [&look](int racer) { return [&look, racer](Figure& figure) { look.racer(figure, racer, Gait::running, racer * .37); }; };
    // This figure is shown mirrored, so it is a racer without a number.
    const Sketch golden = [&look](Figure& figure) { look.racer(figure, 0, Gait::golden, .3); };
    Award award{look.race.tile, ornament, look.ground, cheering(running(1), racerSize), cheering(golden, racerSize), {}, racerSize};
    for (const int racer : {6, 3, 4, 5}) award.things.push_back(running(racer));
    addAward(gallery, award);
}

}  // namespace art
