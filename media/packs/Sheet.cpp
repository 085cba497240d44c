/*
 * Holds a drawing in a Cairo surface, adjusts its colours and turns it into picture files or a
 * piece of an atlas. Drawing code works in the units given to the constructor, while the other
 * methods work on pixels, whose colours Cairo keeps multiplied by alpha. An atlas is itself drawn
 * on a Sheet with a scale of 1, onto which the others are put. Whoever wants the colours adjusted
 * must call develop after drawing and before saving or placing the sheet.
 */
#include "media/packs/Sheet.h"

#include "media/packs/webp.h"
#include "media/paint/Shading.h"

#include <algorithm>
#include <cmath>
#include <stdexcept>
#include <utility>

// Sizes are rounded to whole pixels, and to at least one: 10.3 units at scale 2 give 21 pixels.
Sheet::Sheet(Extent units, double scale)
    : surface(cairo_image_surface_create(CAIRO_FORMAT_ARGB32, std::max(1, int(std::lround(units.width * scale))),
                                         std::max(1, int(std::lround(units.height * scale))))),
      c(cairo_create(surface.get())) {
    cairo_scale(c.get(), scale, scale);
}

int Sheet::columns() const { return cairo_image_surface_get_width(surface.get()); }
int Sheet::rows() const { return cairo_image_surface_get_height(surface.get()); }

// The view points into the surface, so it is valid only as long as the sheet and shows later
// drawing too. Flushing completes what Cairo may still hold back.
std::string_view Sheet::pixels() const {
    cairo_surface_flush(surface.get());
    return {reinterpret_cast<const char*>(cairo_image_surface_get_data(surface.get())),
            std::size_t(cairo_image_surface_get_stride(surface.get())) * std::size_t(rows())};
}

// Cairo multiplies colours by alpha; picture files don't.
static std::uint32_t unmultiplied(std::uint32_t argb) {
    const std::uint32_t alpha = argb >> 24;
    // Alpha 0 would divide by zero, and alpha 255 changes nothing. Otherwise half of alpha is
    // added to round: 64 at alpha 128 gives (16320 + 64) / 128 = 128.
    if (alpha == 0 || alpha == 255) return argb;
    std::uint32_t plain = alpha << 24;
    for (const int shift : {0, 8, 16})
        plain |= std::min(255u, ((argb >> shift & 255) * 255 + alpha / 2) / alpha) << shift;
    return plain;
}

// Each call grades the colours again, so one call per drawing is enough. Alpha stays as it is.
void Sheet::develop() {
    constexpr float contrast = .26f, saturation = 1.14f;
    cairo_surface_flush(surface.get());
    auto* drawn = reinterpret_cast<std::uint32_t*>(cairo_image_surface_get_data(surface.get()));
    std::transform(drawn, drawn + std::size_t(columns()) * rows(), drawn, [=](std::uint32_t before) {
        if (before >> 24 == 0) return before;
        const float alpha = float(before >> 24);
        // Grading needs the plain colours from 0 to 1, so alpha is divided out here and multiplied
        // in again below. A graded value above 1 would spill into the bits of the next channel.
        const auto part = [=](int shift) { return float(before >> shift & 255) / alpha; };
        const float grey = .3f * part(16) + .59f * part(8) + .11f * part(0);
        std::uint32_t after = before & 0xff000000;
        for (const int shift : {0, 8, 16})
            after |= std::uint32_t(art::graded(part(shift), grey, saturation, contrast) * alpha + .5f) << shift;
        return after;
    });
    // Cairo must be told that the pixels were changed behind its back, or it may go on with an
    // older copy.
    cairo_surface_mark_dirty(surface.get());
}

std::string Sheet::webp() const {
    cairo_surface_flush(surface.get());
    const auto* drawn = reinterpret_cast<const std::uint32_t*>(cairo_image_surface_get_data(surface.get()));
    std::vector<std::uint32_t> pixels(std::size_t(columns()) * rows());
    std::transform(drawn, drawn + pixels.size(), pixels.begin(), unmultiplied);
    return webpOf(pixels, columns());
}

void Sheet::savePng(const std::filesystem::path& file) const {
    if (cairo_surface_write_to_png(surface.get(), file.c_str()) != CAIRO_STATUS_SUCCESS)
        throw std::runtime_error("Can't write " + file.string());
}

void Sheet::putOn(cairo_t* under, double x, double y, double scale) const {
    cairo_save(under);
    cairo_translate(under, x, y);
    cairo_scale(under, scale, scale);
    cairo_set_source_surface(under, surface.get(), 0, 0);
    cairo_paint(under);
    cairo_restore(under);
}

// Places the pictures in rows, the highest pictures first, on a page that is about as wide as high.
Atlas::Atlas(std::vector<std::pair<std::string, Sheet>>& pictures, std::string file) {
    constexpr int gap = 2, widest = 2048, highest = 4096;
    // Names decide between pictures of equal height, so the layout doesn't depend on the order in
    // which they came.
    std::ranges::sort(pictures, {}, [](const auto& p) { return std::pair(-p.second.rows(), p.first); });
    double area = 0;
    int width = 0;
    for (const auto& [name, sheet] : pictures) {
        area += double(sheet.columns() + gap) * (sheet.rows() + gap);
        width = std::max(width, sheet.columns() + gap);
    }
    // The extra tenth allows for wasted space, and the widest picture must fit even beyond the
    // limit. Ten pictures of 50 by 50 have an area of 27040 with gaps, so the width is 172: three
    // fit in a row, and the fourth row starts at 156.
    width = std::max(width, std::min(widest, int(std::sqrt(area * 1.1))));

    struct Spot {
        int x, y;
    };
    std::vector<Spot> places;
    int x = 0, y = 0, shelf = 0;
    for (const auto& [name, sheet] : pictures) {
        if (x + sheet.columns() > width) x = 0, y += std::exchange(shelf, 0) + gap;
        // The first picture is placed whatever its height, so each atlas takes at least one and a
        // caller that repeats this comes to an end.
        if (!places.empty() && y + sheet.rows() > highest) break;
        places.push_back({x, y});
        x += sheet.columns() + gap;
        shelf = std::max(shelf, sheet.rows());
    }

    page = std::make_unique<Sheet>(Extent{double(width), double(y + shelf)}, 1);
    xml = "<TextureAtlas imagePath=\"" + file + "\">\n";
    for (std::size_t i = 0; i < places.size(); ++i) {
        const auto& [name, sheet] = pictures[i];
        sheet.putOn(page->context(), places[i].x, places[i].y);
        const auto attribute = [&](const char* key, const std::string& value) {
            xml += std::string(" ") + key + "=\"" + value + "\"";
        };
        xml += "  <SubTexture";
        attribute("name", name);
        attribute("x", std::to_string(places[i].x));
        attribute("y", std::to_string(places[i].y));
        attribute("width", std::to_string(sheet.columns()));
        attribute("height", std::to_string(sheet.rows()));
        xml += "/>\n";
    }
    xml += "</TextureAtlas>\n";
    // What didn't fit stays in the caller's list for another atlas. The placed pictures are the
    // first ones, since placing stops at the first that doesn't fit.
    pictures.erase(pictures.begin(), pictures.begin() + std::ssize(places));
}

std::string Atlas::webp() const { return page->webp(); }
