// A transparent picture on which drawing functions draw, and from which the files of a pack are made.
#pragma once

#include "records/skins/Picture.h"

#include <cairo.h>
#include <filesystem>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

constexpr int packScale = 2;  // a pack's pictures have twice the stage's resolution

class Sheet {
public:
    Sheet(Extent units, double scale);

    cairo_t* context() const { return c.get(); }  // draws in units of the stage
    int columns() const;
    int rows() const;
    std::string_view pixels() const;
    void develop();  // raises contrast and saturation; call it when the drawing is finished
    std::string webp() const;
    void savePng(const std::filesystem::path&) const;
    void putOn(cairo_t*, double x, double y, double scale = 1) const;

private:
    struct Free {
        void operator()(cairo_t* c) const { cairo_destroy(c); }
        void operator()(cairo_surface_t* s) const { cairo_surface_destroy(s); }
    };
    std::unique_ptr<cairo_surface_t, Free> surface;
    std::unique_ptr<cairo_t, Free> c;
};

// One picture that contains many others. It is for pictures whose names contain a slash, which can't be names of files.
class Atlas {
public:
    // Takes as many of the pictures as fit on a page, and leaves the others in `pictures`.
    Atlas(std::vector<std::pair<std::string, Sheet>>& pictures, std::string file);

    std::string webp() const;
    const std::string& description() const { return xml; }

private:
    std::unique_ptr<Sheet> page;
    std::string xml;
};
