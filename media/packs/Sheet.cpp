#include "media/packs/Sheet.h"

#include <png.h>
#include <algorithm>
#include <cmath>
#include <utility>

Sheet::Sheet(Extent units, double scale)
    : surface(cairo_image_surface_create(CAIRO_FORMAT_ARGB32, std::max(1, int(std::lround(units.width * scale))),
                                         std::max(1, int(std::lround(units.height * scale))))),
      c(cairo_create(surface.get())) {
    cairo_scale(c.get(), scale, scale);
}

int Sheet::columns() const { return cairo_image_surface_get_width(surface.get()); }
int Sheet::rows() const { return cairo_image_surface_get_height(surface.get()); }

// Cairo's own writer packs too tightly to be quick.
std::string Sheet::png() const {
    cairo_surface_flush(surface.get());
    const unsigned char* from = cairo_image_surface_get_data(surface.get());
    const int stride = cairo_image_surface_get_stride(surface.get());

    std::string out;
    png_struct* writer = png_create_write_struct(PNG_LIBPNG_VER_STRING, nullptr, nullptr, nullptr);
    png_info* info = png_create_info_struct(writer);
    png_set_write_fn(
        writer, &out,
        [](png_struct* png, png_byte* data, std::size_t size) {
            static_cast<std::string*>(png_get_io_ptr(png))->append(reinterpret_cast<char*>(data), size);
        },
        [](png_struct*) {});
    png_set_IHDR(writer, info, png_uint_32(columns()), png_uint_32(rows()), 8, PNG_COLOR_TYPE_RGBA, PNG_INTERLACE_NONE,
                 PNG_COMPRESSION_TYPE_DEFAULT, PNG_FILTER_TYPE_DEFAULT);
    png_set_compression_level(writer, 2);
    png_set_filter(writer, 0, PNG_FILTER_SUB);
    png_write_info(writer, info);

    std::vector<png_byte> row(std::size_t(columns()) * 4);
    for (int y = 0; y < rows(); ++y) {
        for (int x = 0; x < columns(); ++x) {
            const unsigned char* bgra = from + y * stride + x * 4;
            const int alpha = bgra[3];
            for (int i = 0; i < 3; ++i)
                row[std::size_t(x) * 4 + i] =
                    png_byte(alpha == 0 ? 0 : std::min(255, (bgra[2 - i] * 255 + alpha / 2) / alpha));
            row[std::size_t(x) * 4 + 3] = png_byte(alpha);
        }
        png_write_row(writer, row.data());
    }
    png_write_end(writer, info);
    png_destroy_write_struct(&writer, &info);
    return out;
}

// In shelves, the highest first, on a page about as wide as it is high.
Atlas::Atlas(std::vector<std::pair<std::string, Sheet>> pictures, std::string file) {
    constexpr int gap = 2, widest = 2048;
    std::ranges::sort(pictures, {}, [](const auto& p) { return std::pair(-p.second.rows(), p.first); });
    double area = 0;
    int width = 0;
    for (const auto& [name, sheet] : pictures) {
        area += double(sheet.columns() + gap) * (sheet.rows() + gap);
        width = std::max(width, sheet.columns() + gap);
    }
    width = std::max(width, std::min(widest, int(std::sqrt(area * 1.1))));

    struct Spot {
        int x, y;
    };
    std::vector<Spot> places;
    int x = 0, y = 0, shelf = 0;
    for (const auto& [name, sheet] : pictures) {
        if (x + sheet.columns() > width) x = 0, y += std::exchange(shelf, 0) + gap;
        places.push_back({x, y});
        x += sheet.columns() + gap;
        shelf = std::max(shelf, sheet.rows());
    }

    page = std::make_unique<Sheet>(Extent{double(width), double(y + shelf)}, 1);
    xml = "<TextureAtlas imagePath=\"" + file + "\">\n";
    for (std::size_t i = 0; i < pictures.size(); ++i) {
        const auto& [name, sheet] = pictures[i];
        cairo_set_source_surface(page->context(), sheet.surface.get(), places[i].x, places[i].y);
        cairo_paint(page->context());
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
}

std::string Atlas::png() const { return page->png(); }
